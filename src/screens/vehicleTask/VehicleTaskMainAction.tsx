import {useDispatch, useSelector} from 'react-redux';

import {ButtonLarge} from '../../components/buttons/ButtonLarge';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {useVehicleTasksActions} from '../../components/vehicleActions/useVehicleTasksActions';
import {VehicleTaskState} from '../../gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleTask} from '../../gen/didodoVazaz/records/VehicleTask';
import {dismissFailBatterySwapStateAction, failBatterySwapAsyncActions} from '../../rdx/collection/swapBattery/actions';
import {selectFailBatterySwapError, selectFailBatterySwapInProgress} from '../../rdx/collection/swapBattery/selectors';

interface VehicleTaskMainActionProps {
  vehicleDetails: VehicleDetailsRecord;
  vehicleTask: VehicleTask;
}

/**
 * Shows a button for canceling the battery swap while one is in progress. The buttons of search tasks are rendered
 * elsewhere on this screen. Other tasks have none.
 */
export function VehicleTaskMainAction({vehicleDetails, vehicleTask}: VehicleTaskMainActionProps) {
  const dispatch = useDispatch();
  const isCancelling = useSelector(selectFailBatterySwapInProgress);
  const {uuid} = vehicleDetails;
  const [action] = useVehicleTasksActions({
    screen: 'VehicleTaskDescriptionScreen',
    vehicleTasks: [vehicleTask],
    vehicleDetails,
    onSwapCancel: () => {
      if (uuid) dispatch(failBatterySwapAsyncActions.request({vehicle_uuid: uuid, shouldNavigateBack: true}));
    },
  });
  const isSwapping =
    vehicleTask.task_type === VehicleTaskType.BATTERY_SWAP && vehicleTask.state === VehicleTaskState.IN_PROGRESS;
  if (!action?.onPress || !isSwapping) return null;
  const {nameIntlId, iconName, color, textColor, onPress, testID} = action;
  return (
    <ButtonLarge
      intlId={nameIntlId}
      iconName={iconName}
      color={color}
      textColor={textColor}
      enabled={!isCancelling}
      onPress={onPress}
      testID={testID}
    />
  );
}

export function VehicleTaskMainActionErrorDialog() {
  const dispatch = useDispatch();
  const error = useSelector(selectFailBatterySwapError);
  return <DismissibleErrorDialog error={error} onDismiss={() => dispatch(dismissFailBatterySwapStateAction())} />;
}
