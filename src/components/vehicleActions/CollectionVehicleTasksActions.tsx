import {useSelector} from 'react-redux';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {selectIsOpenCompartmentStarted} from '../../rdx/collection/swapBattery/selectors';
import {isUserManagerOrMechanic} from '../../rdx/profile/selectors';
import {Colors} from '../../uikit';
import {ButtonLargeVerticalPane, type LargePaneButtonProps} from '../buttons/ButtonLargeVerticalPane';
import type {VehicleTaskIntentHandlers} from './actionsConfig';
import {useVehicleTasksActions} from './useVehicleTasksActions';

const intlIds = $tk.views.VehicleTaskActions;
const emptyTaskList: never[] = [];

interface CollectionVehicleTasksActionsProps extends Omit<VehicleTaskIntentHandlers, 'onSwapCancel'> {
  vehicleDetails: VehicleDetailsRecord;
}

/**
 * Shows the buttons for the vehicle's tasks. Managers and mechanics can collect the vehicle and swap its battery even
 * without a task.
 */
export function CollectionVehicleTasksActions({vehicleDetails, ...intents}: CollectionVehicleTasksActionsProps) {
  const isManagerOrMechanic = useSelector(isUserManagerOrMechanic);
  const isOpeningCompartment = useSelector(selectIsOpenCompartmentStarted);
  const actions = useVehicleTasksActions({
    vehicleTasks: vehicleDetails.vehicle_tasks ?? emptyTaskList,
    vehicleDetails,
    ...intents,
  }).filter(({onPress}) => onPress);
  const buttons: LargePaneButtonProps[] = actions.map(({order: _, nameIntlId, ...button}) => ({
    ...button,
    intlId: nameIntlId,
    isHighlight: true,
  }));
  const hasButton = (...labels: string[]) => buttons.some(({intlId}) => labels.includes(intlId));
  if (isManagerOrMechanic && !hasButton(intlIds.collect)) {
    buttons.push({
      intlId: intlIds.collect,
      iconName: 'scooter-collect',
      color: Colors.bg.neutralSecondary,
      textColor: Colors.content.primary,
      testID: $tid.components.VehicleActionButton.collectButton,
      onPress: intents.onCollectIntent,
      isHighlight: true,
    });
  }
  const isForced = vehicleDetails.is_force_battery_compartment_open_enabled;
  const hasSwap = hasButton(intlIds.battery_swap, intlIds.battery_swap_iot_error);
  if (intents.onSwapIntent && (isManagerOrMechanic || isForced) && !hasSwap) {
    buttons.push({
      ...(isForced
        ? {
            intlId: intlIds.battery_swap_iot_error,
            color: Colors.content.dangerSecondary,
            style: {paddingHorizontal: 16},
            forceScroll: true,
          }
        : {intlId: intlIds.battery_swap, color: Colors.bg.warningPrimary}),
      textColor: Colors.white,
      testID: $tid.components.VehicleActionButton.batterySwapButton,
      onPress: intents.onSwapIntent,
      isHighlight: true,
    });
  }
  return (
    <ButtonLargeVerticalPane
      buttons={buttons.map(button => ({
        ...button,
        pending: isOpeningCompartment && button.onPress === intents.onSwapIntent,
      }))}
    />
  );
}
