import {useDispatch, useStore} from 'react-redux';

import {isPreliveStage} from '../../app/config/stage';
import {VehicleState} from '../../gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskState} from '../../gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {openNavigationAppAction} from '../../rdx/externalMapsApp/actions';
import type {AppThunkDispatch} from '../../rdx/helpers/appThunk';
import {overrideSensorPositionAction} from '../../rdx/position/actions';
import {selectPositionDataValueBySensorData} from '../../rdx/position/selectors';
import type {RootState} from '../../rdx/rootState';
import {changeVehicleLockStateAction} from '../../rdx/vehicle/lock/actions';
import {startRingVehicleAction, stopRingVehicleAction} from '../../rdx/vehicle/ring/actions';
import {isVehicleUnlocked} from '../../rdx/vehicle/vehicleRecords';
import type {Coordinates} from '../../utils/calculateDistance';

function canBeParked(vehicle: VehicleDetailsRecord): boolean {
  const {state, vehicle_tasks: tasks = []} = vehicle;
  return (
    state === VehicleState.OPERATIONAL ||
    (state === VehicleState.COLLECTED && isVehicleUnlocked(vehicle)) ||
    tasks.some(task => task.task_type === VehicleTaskType.REBALANCE && task.state === VehicleTaskState.IN_PROGRESS)
  );
}

export interface VehicleCardHandlers {
  onRingActionPress: () => void;
  onSilenceActionPress: () => void;
  onNavigationActionPress: () => void;
  onLockActionPress: () => void;
  /** Undefined if the vehicle can't be parked. The button is then hidden. */
  onParkLockActionPress?: () => void;
}

export function useVehicleCardHandlers(
  vehicle: VehicleDetailsRecord,
  onVehicleLocationPress?: (location: Coordinates) => void,
): VehicleCardHandlers {
  const dispatch = useDispatch<AppThunkDispatch>();
  const store = useStore<RootState>();
  const {vehicle_id, uuid, lat, lng} = vehicle;
  return {
    onRingActionPress: () => dispatch(startRingVehicleAction({vehicle_id})),
    onSilenceActionPress: () => dispatch(stopRingVehicleAction()),
    onNavigationActionPress() {
      if (!selectPositionDataValueBySensorData(store.getState())) {
        onVehicleLocationPress?.({lat, lng});
      } else if (isPreliveStage()) {
        // In the test environment, nobody can walk to the vehicle. Set the worker's position to the vehicle's instead of
        // opening directions.
        dispatch(overrideSensorPositionAction({latitude: lat, longitude: lng}));
      } else {
        dispatch(openNavigationAppAction({target: vehicle, withDirection: true}));
      }
    },
    onLockActionPress: () => dispatch(changeVehicleLockStateAction({uuid})),
    onParkLockActionPress: canBeParked(vehicle)
      ? () => dispatch(changeVehicleLockStateAction({uuid, toPark: true}))
      : undefined,
  };
}
