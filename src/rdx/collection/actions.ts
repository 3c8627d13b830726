import type {CityArea} from '../../gen/didodoVazaz/records/CityArea';
import type {VehiclesByCity} from '../../gen/didodoVazaz/records/VehiclesByCity';
import type {Coordinates} from '../../utils/calculateDistance';
import {createAction, createAsyncAction} from '../helpers/actions';

export const getCollectableVehiclesListAsyncAction = createAsyncAction<void, VehiclesByCity>(
  '@collection/GET_COLLECTABLE_VEHICLES_LIST_REQUEST_START',
);
export const dismissCollectableVehiclesListErrorAction = createAction(
  '@collection/DISMISS_COLLECTABLE_VEHICLES_LIST_REQUEST_ERROR',
);
export const removeCollectedVehicleFromListAction = createAction<number>(
  '@collection/REMOVE_COLLECTED_VEHICLE_FROM_DEPLOYED_LIST',
);

export const pollCollectableVehiclesStartAction = createAction<{startImmediately: boolean}>(
  '@collection/GET_COLLECTABLE_VEHICLES_POLLING_START',
);
export const pollCollectableVehiclesStopAction = createAction('@collection/GET_COLLECTABLE_VEHICLES_POLLING_STOP');
/** Restarts the polling timer. If polling was off, this starts it, but `isPollingTheNetwork` stays false. */
export const rescheduleCollectableVehiclesPollingAction = createAction<{startImmediately: boolean}>(
  '@collection/RESCHEDULE_COLLECTABLE_VEHICLES_POLLING',
);

/**
 * Fetches the city areas that the vehicle clusters represent. Each cluster is shown with the name and color of its
 * area.
 */
export const getVehiclesClusterAreasAsyncAction = createAsyncAction<{ids: number[]}, {areas: CityArea[]}>(
  '@collection/GET_VEHICLES_CLUSTER_AREAS_REQUEST_START',
);

export const changeScootersListVisibilityAction = createAction<boolean>('@collection/SHOW_HIDE_SCOOTERS_LIST');

/**
 * Selects a vehicle and opens its card. Dispatched when the worker taps the vehicle's marker or its button in a list, and
 * when a navigation continues with the vehicle. Payload: vehicle ID.
 */
export const handleMarkerClickAction = createAction<number>('@collection/HANDLE_MARKER_CLICK_ACTION');

export const centerMapOnLocationAction = createAction<Coordinates>('@collection/CENTER_MAP_ON_LOCATION');
export const clearCenterMapOnLocationAction = createAction('@collection/CLEAR_CENTER_MAP_ON_LOCATION');

export const dismissLostVehicleDetectionAction = createAction('@collection/DISMISS_LOST_VEHICLE_DETECTION');
export const resetLostVehicleDetectionDismissalAction = createAction(
  '@collection/RESET_LOST_VEHICLE_DETECTION_DISMISSAL',
);
