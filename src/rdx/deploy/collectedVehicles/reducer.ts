import type {CollectableVehicle} from '../../../gen/didodoVazaz/records/CollectableVehicle';
import {createReducer, createRequestFieldHandlers, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  dismissCollectedVehiclesListErrorAction,
  getCollectedVehiclesListAsyncAction,
  pollCollectedVehiclesStartAction,
  pollCollectedVehiclesStopAction,
  removeDeployedVehicleFromCollectedListAction,
} from './actions';

interface CollectedVehiclesSlice {
  isCollectedVehiclesPolling: boolean;
  collectedVehiclesList: CollectableVehicle[];
  networkRequestState: NetworkRequestState;
  error?: Error;
}

export const pollCollectedVehiclesInitialState: CollectedVehiclesSlice = {
  isCollectedVehiclesPolling: false,
  collectedVehiclesList: [],
  networkRequestState: NetworkRequestState.NOT_REQUESTED,
};

export const pollCollectedVehiclesReducer = createReducer(pollCollectedVehiclesInitialState, [
  on(pollCollectedVehiclesStartAction, state => ({...state, isCollectedVehiclesPolling: true})),
  on(pollCollectedVehiclesStopAction, state => ({...state, isCollectedVehiclesPolling: false})),
  ...createRequestFieldHandlers(pollCollectedVehiclesInitialState, getCollectedVehiclesListAsyncAction, {
    requestState: 'networkRequestState',
    error: 'error',
    response: 'collectedVehiclesList',
    dismissErrorOn: dismissCollectedVehiclesListErrorAction,
  }),
  on(removeDeployedVehicleFromCollectedListAction, (state, id) => ({
    ...state,
    collectedVehiclesList: state.collectedVehiclesList.filter(vehicle => vehicle.vehicle_id !== id),
  })),
]);
