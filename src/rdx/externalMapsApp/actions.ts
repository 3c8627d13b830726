import {createAction} from '../helpers/actions';
import type {NavigationAppId} from './NavigationAppId';
import type {RoutePoint} from './navigationApps';

export const setExternalMapApplicationAction = createAction<NavigationAppId>(
  '@externalMapsApp/SET_EXTERNAL_MAPS_APPLICATION',
);
export const setAvailableMapAppsListAction = createAction<NavigationAppId[]>(
  '@externalMapsApp/SET_AVAILABLE_MAPS_APPLICATION_LIST',
);
export const loadSelectedExternalMapsAppAction = createAction(
  '@externalMapsApp/LOAD_SELECTED_EXTERNAL_MAPS_APPLICATION',
);
/**
 * If `withDirection` is true, the route starts at the worker's position, and the action does nothing while that
 * position is unknown.
 */
export const openNavigationAppAction = createAction<{target: RoutePoint; withDirection: boolean}>(
  '@externalMapsApp/OPEN_NAVIGATION_APP',
);
