import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import {createReducer, keepIfEqual, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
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
  on(getCollectedVehiclesListAsyncAction.request, ({error: _, ...state}) => ({
    ...state,
    networkRequestState: NetworkRequestState.STARTED,
  })),
  on(getCollectedVehiclesListAsyncAction.success, (state, vehicles) => ({
    ...state,
    collectedVehiclesList: keepIfEqual(state.collectedVehiclesList, vehicles),
    networkRequestState: NetworkRequestState.SUCCESS,
  })),
  on(getCollectedVehiclesListAsyncAction.failure, (state, error) => ({
    ...state,
    error,
    networkRequestState: NetworkRequestState.ERROR,
  })),
  on(removeDeployedVehicleFromCollectedListAction, (state, id) => ({
    ...state,
    collectedVehiclesList: state.collectedVehiclesList.filter(vehicle => vehicle.vehicle_id !== id),
  })),
  on(dismissCollectedVehiclesListErrorAction, ({error: _, ...state}) => ({
    ...state,
    networkRequestState: NetworkRequestState.NOT_REQUESTED,
  })),
  // The next worker on this phone has collected others.
]);
