import type {Coordinates} from '../../utils/calculateDistance';
import {createReducer, on} from '../helpers/reducers';
import {
  centerMapOnLocationAction,
  clearCenterMapOnLocationAction,
  dismissLostVehicleDetectionAction,
  resetLostVehicleDetectionDismissalAction,
} from './actions';

interface CollectionMapSlice {
  isLostVehicleDetectionDismissed: boolean;
  centerOnLocation?: Coordinates;
}

export const collectionMapReducer = createReducer<CollectionMapSlice>({isLostVehicleDetectionDismissed: false}, [
  on(centerMapOnLocationAction, (state, {lat, lng}) => ({...state, centerOnLocation: {lat, lng}})),
  on(clearCenterMapOnLocationAction, ({centerOnLocation: _, ...state}) => state),
  on(dismissLostVehicleDetectionAction, state => ({...state, isLostVehicleDetectionDismissed: true})),
  on(resetLostVehicleDetectionDismissalAction, state =>
    state.isLostVehicleDetectionDismissed ? {...state, isLostVehicleDetectionDismissed: false} : state,
  ),
]);
