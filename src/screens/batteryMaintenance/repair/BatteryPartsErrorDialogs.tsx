import {useIsFocused} from '@react-navigation/native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {
  batteryGetAvailableSparePartListAsyncAction,
  batteryGetOpenUsedSparePartsAsyncAction,
  batteryLogUsedSparePartsAsyncAction,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectBatteryGetAvailableSparePartListState,
  selectBatteryGetOpenUsedSparePartsState,
  selectBatteryLogUsedSparePartsState,
} from '../../../rdx/batteryInventory/maintenance/selectors';

/** Counts that the server did not take. Several screens watch the same log, the one in front tells. */
export function LogPartsErrorDialog() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const {requestError} = useSelector(selectBatteryLogUsedSparePartsState);
  return (
    <DismissibleErrorDialog
      error={isFocused ? requestError : null}
      onDismiss={() => dispatch(batteryLogUsedSparePartsAsyncAction.cancel())}
    />
  );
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
