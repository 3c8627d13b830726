import type {CollectableVehicle} from '../../../gen/didodoVazaz/records/CollectableVehicle';
import {createAction, createAsyncAction} from '../../helpers/actions';

export const pollCollectedVehiclesStartAction = createAction('@deploy/GET_COLLECTED_VEHICLES_POLLING_START');
export const pollCollectedVehiclesStopAction = createAction('@deploy/GET_COLLECTED_VEHICLES_POLLING_STOP');
export const removeDeployedVehicleFromCollectedListAction = createAction<number>(
  '@deploy/REMOVE_DEPLOYED_VEHICLE_FROM_COLLECTED_LIST',
);
export const getCollectedVehiclesListAsyncAction = createAsyncAction<void, CollectableVehicle[]>(
  '@deploy/COLLECTED_VEHICLES_LIST_REQUEST_START',
  // The response may still contain the deployed vehicle.
  {dropResponseOn: [removeDeployedVehicleFromCollectedListAction]},
);
export const dismissCollectedVehiclesListErrorAction = createAction(
  '@deploy/DISMISS_COLLECTED_VEHICLES_LIST_REQUEST_ERROR',
);
