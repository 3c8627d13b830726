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

/** Shows errors from saving spare part counts and from ending the repair, which fails if the counts can't be saved. */
export function LogPartsOrEndRepairErrorDialog() {
  const dispatch = useDispatch();
  const {requestError: logError} = useSelector(selectBatteryLogUsedSparePartsState);
  const {requestError: endError} = useSelector(selectBatterySendToCollectedState);
  const dismiss = () => {
    if (logError) dispatch(batteryLogUsedSparePartsAsyncAction.cancel());
    if (endError) dispatch(batterySendToCollectedAsyncAction.cancel());
  };
  return <DismissibleErrorDialog error={logError ?? endError} onDismiss={dismiss} />;
}

/** Shows errors from loading the spare parts or their counts. The spare part list can't be shown without both. */
export function LoadSparePartsErrorDialog({onDismiss}: {onDismiss?: () => void}) {
  const dispatch = useDispatch();
  const {requestError: listError} = useSelector(selectBatteryGetAvailableSparePartListState);
  const {requestError: reportError} = useSelector(selectBatteryGetOpenUsedSparePartsState);
  const dismiss = () => {
    if (listError) dispatch(batteryGetAvailableSparePartListAsyncAction.cancel());
    if (reportError) dispatch(batteryGetOpenUsedSparePartsAsyncAction.cancel());
    onDismiss?.();
  };
  return <DismissibleErrorDialog error={listError ?? reportError} onDismiss={dismiss} />;
}
