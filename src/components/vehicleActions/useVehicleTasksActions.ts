import {useMemo} from 'react';
import {useSelector} from 'react-redux';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleTask} from '../../gen/didodoVazaz/records/VehicleTask';
import {selectChargerConfiguration} from '../../rdx/charger/selectors';
import type {VehicleTaskAction, VehicleTaskIntentHandlers} from './actionsConfig';
import {getActionsFromVehicleTasks} from './getActionsFromVehicleTasks';

interface VehicleTasksActionsOptions extends VehicleTaskIntentHandlers {
  screen?: string;
  vehicleTasks: readonly VehicleTask[];
  vehicleDetails: VehicleDetailsRecord;
}

export function useVehicleTasksActions({
  screen,
  vehicleTasks,
  vehicleDetails,
  onCollectIntent,
  onSwapIntent,
  onRebalanceIntent,
  onRebalanceInProgressIntent,
  onSwapCancel,
  onLicensePlateReplacementIntent,
  onOnStreetRepairIntent,
}: VehicleTasksActionsOptions): VehicleTaskAction[] {
  const chargerConfiguration = useSelector(selectChargerConfiguration);
  return useMemo(
    () =>
      getActionsFromVehicleTasks({
        vehicleTasks,
        actionProps: {
          screen,
          chargerConfiguration,
          vehicleDetails,
          onCollectIntent,
          onSwapIntent,
          onRebalanceIntent,
          onRebalanceInProgressIntent,
          onSwapCancel,
          onLicensePlateReplacementIntent,
          onOnStreetRepairIntent,
        },
      }),
    [
      screen,
      chargerConfiguration,
      vehicleTasks,
      vehicleDetails,
      onCollectIntent,
      onSwapIntent,
      onRebalanceIntent,
      onRebalanceInProgressIntent,
      onSwapCancel,
      onLicensePlateReplacementIntent,
      onOnStreetRepairIntent,
    ],
  );
}
