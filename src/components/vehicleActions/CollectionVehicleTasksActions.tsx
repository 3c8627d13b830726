import {useSelector} from 'react-redux';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {isUserManagerOrMechanic} from '../../rdx/profile/selectors';
import {Colors} from '../../uikit';
import {ButtonLargeVerticalPane, type LargePaneButton} from '../buttons/ButtonLargeVerticalPane';
import type {VehicleTaskIntents} from './actionsConfig';
import {useVehicleTasksActions} from './useVehicleTasksActions';

const texts = $tk.views.VehicleTaskActions;
const noTasks: never[] = [];

interface CollectionVehicleTasksActionsProps extends Omit<VehicleTaskIntents, 'onSwapCancel'> {
  vehicleDetails: VehicleDetailsRecord;
}

/** One button for each thing that can be done with the vehicle. */
export function CollectionVehicleTasksActions({vehicleDetails, ...intents}: CollectionVehicleTasksActionsProps) {
  const isManagerOrMechanic = useSelector(isUserManagerOrMechanic);
  const actions = useVehicleTasksActions({
    vehicleTasks: vehicleDetails.vehicle_tasks ?? noTasks,
    vehicleDetails,
    ...intents,
  }).filter(({onPress}) => onPress);
  const buttons: LargePaneButton[] = actions.map(({order: _, nameIntlId, ...button}) => ({
    ...button,
    intlId: nameIntlId,
    isHighlight: true,
  }));
  if (isManagerOrMechanic && !buttons.some(({intlId}) => intlId === texts.collect)) {
    buttons.push({
      intlId: texts.collect,
      iconName: 'scooter-collect',
      color: Colors.bg.neutralSecondary,
      textColor: Colors.content.primary,
      testID: $tid.components.VehicleActionButton.collectButton,
      onPress: intents.onCollectIntent,
      isHighlight: true,
    });
  }
  const isForced = vehicleDetails.is_force_battery_compartment_open_enabled;
  const hasSwap = buttons.some(({intlId}) => [texts.battery_swap, texts.battery_swap_iot_error].includes(intlId));
  if (intents.onSwapIntent && (isManagerOrMechanic || isForced) && !hasSwap) {
    buttons.push({
      ...(isForced
        ? {
            intlId: texts.battery_swap_iot_error,
            color: Colors.content.dangerSecondary,
            style: {paddingHorizontal: 16},
            forceScroll: true,
          }
        : {intlId: texts.battery_swap, color: Colors.bg.warningPrimary}),
      textColor: Colors.white,
      testID: $tid.components.VehicleActionButton.batterySwapButton,
      onPress: intents.onSwapIntent,
      isHighlight: true,
    });
  }
  return <ButtonLargeVerticalPane buttons={buttons} />;
}
