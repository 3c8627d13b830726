import {createReducer, on} from '../helpers/reducers';
import {setAvailableMapAppsListAction, setExternalMapApplicationAction} from './actions';
import {NavigationAppId} from './NavigationAppId';

export interface ExternalMapsAppSlice {
  selectedApp: NavigationAppId;
  availableApps: NavigationAppId[];
}

export const externalMapsAppReducer = createReducer<ExternalMapsAppSlice>(
  {selectedApp: NavigationAppId.GOOGLEMAPS, availableApps: []},
  [
    on(setExternalMapApplicationAction, (state, selectedApp) => ({...state, selectedApp})),
    on(setAvailableMapAppsListAction, (state, availableApps) => ({...state, availableApps})),
  ],
);
