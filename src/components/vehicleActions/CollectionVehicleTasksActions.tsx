import {useSelector} from 'react-redux';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {isUserManagerOrMechanic} from '../../rdx/profile/selectors';
import {Colors} from '../../uikit';
import {ButtonLargeVerticalPane} from '../buttons/ButtonLargeVerticalPane';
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
  const buttons = actions.map(({order: _, nameIntlId, ...button}) => ({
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
  return <ButtonLargeVerticalPane buttons={buttons} />;
}
