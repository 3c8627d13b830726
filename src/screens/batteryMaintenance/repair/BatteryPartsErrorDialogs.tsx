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
 * Shows errors from saving spare part counts and from ending the repair, which fails if the counts can't be saved.
 * Several screens watch these requests, so only the focused one shows the dialog.
 */
export function LogPartsOrEndRepairErrorDialog() {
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

/** Shows errors from loading the spare parts or their counts. The spare part list can't be shown without both. */
export function LoadSparePartsErrorDialog({onDismiss}: {onDismiss?: () => void}) {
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
