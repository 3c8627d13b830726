import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {useRequestStateEffect} from '../../../components/dialogs/useRequestStateEffect';
import {Footer} from '../../../components/screen/Footer';
import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import {
  batterySendToBeingServicedAsyncAction,
  batterySendToCollectedAsyncAction,
  batterySparePartClearUsageCountMapAction,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectBatterySendToBeingServicedState,
  selectIsBatterySendToBeingServicedInProgress,
  selectIsBatterySendToCollectedInProgress,
  selectIsBatterySendToCollectedSuccessful,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {Button} from '../../../uikit';
import type {BatteryDetailsProps} from '../details/BatteryDetailsCard';

const intlIds = $tk.views.BatteryMaintenanceRepairBottomActions;

interface BatteryRepairBottomActionsProps extends BatteryDetailsProps {
  logCounts: () => void;
}

export function BatteryRepairBottomActions({details, logCounts}: BatteryRepairBottomActionsProps) {
  const dispatch = useDispatch();
  const {battery_id, state} = details.battery_state;
  const startRequest = useSelector(selectBatterySendToBeingServicedState);
  const isStarting = useSelector(selectIsBatterySendToBeingServicedInProgress);
  const isEnding = useSelector(selectIsBatterySendToCollectedInProgress);
  const isEnded = useSelector(selectIsBatterySendToCollectedSuccessful);

  const start = () => {
    if (!isStarting) dispatch(batterySendToBeingServicedAsyncAction.request({battery_id}));
  };
  useRequestStateEffect({
    requestState: startRequest,
    onErrorDismiss: () => dispatch(batterySendToBeingServicedAsyncAction.cancel()),
  });

  const end = () => {
    if (isEnding || isEnded) return;
    // Save pending counts first. The request that ends the repair waits for them, even if the worker leaves this
    // screen.
    logCounts();
    dispatch(batterySendToCollectedAsyncAction.request({battery_id}));
  };
  useEffect(() => {
    if (isEnded) dispatch(batterySparePartClearUsageCountMapAction());
  }, [isEnded, dispatch]);

  if (state === BatteryState.SENT_TO_SERVICE) {
    return (
      <Footer>
        <Button key="start" intlId={intlIds.startRepair} iconName="play" pending={isStarting} onPress={start} />
      </Footer>
    );
  }
  if (state === BatteryState.BEING_SERVICED) {
    return (
      <Footer>
        <Button key="end" intlId={intlIds.endRepair} iconName="stop" pending={isEnding} onPress={end} />
      </Footer>
    );
  }
  return null;
}
