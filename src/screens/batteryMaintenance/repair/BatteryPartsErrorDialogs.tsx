import {useIsFocused} from '@react-navigation/native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {
  batteryGetAvailableSparePartListAsyncAction,
  batteryGetOpenUsedSparePartsAsyncAction,
  batteryLogUsedSparePartsAsyncAction,
  batterySendToCollectedAsyncAction,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectBatteryGetAvailableSparePartListState,
  selectBatteryGetOpenUsedSparePartsState,
  selectBatteryLogUsedSparePartsState,
  selectBatterySendToCollectedState,
} from '../../../rdx/batteryInventory/maintenance/selectors';

/**
 * Counts that the server did not take, or the end of the repair, which fails with them. Several screens watch the same
 * log, the one in front tells.
 */
export function LogOrEndErrorDialog() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const {requestError: logError} = useSelector(selectBatteryLogUsedSparePartsState);
  const {requestError: endError} = useSelector(selectBatterySendToCollectedState);
  const dismiss = () => {
    if (logError) dispatch(batteryLogUsedSparePartsAsyncAction.cancel());
    if (endError) dispatch(batterySendToCollectedAsyncAction.cancel());
  };
  return <DismissibleErrorDialog error={isFocused ? (logError ?? endError) : null} onDismiss={dismiss} />;
}

/** Neither the parts nor their counts can be shown while one of the two is missing. */
export function LoadPartsErrorDialog({onDismiss}: {onDismiss?: () => void}) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const {requestError: listError} = useSelector(selectBatteryGetAvailableSparePartListState);
  const {requestError: reportError} = useSelector(selectBatteryGetOpenUsedSparePartsState);
  const dismiss = () => {
    if (listError) dispatch(batteryGetAvailableSparePartListAsyncAction.cancel());
    if (reportError) dispatch(batteryGetOpenUsedSparePartsAsyncAction.cancel());
    onDismiss?.();
  };
  return <DismissibleErrorDialog error={isFocused ? (listError ?? reportError) : null} onDismiss={dismiss} />;
}
