import {combineReducers} from 'redux';

import {createReducer, on} from '../helpers/reducers';
import {setMapTypeAction, toggleMapSettingsPanelAction} from './actions';
import {MapType} from './MapType';

export interface MapSlice {
  mapType: MapType;
  isMapSettingsPanelVisible: boolean;
}

const mapTypeReducer = createReducer<MapType>(MapType.Flat, [on(setMapTypeAction, (_, mapType) => mapType)]);
const mapSettingsPanelReducer = createReducer<boolean>(false, [
  on(toggleMapSettingsPanelAction, (isVisible, next) => next ?? !isVisible),
]);

export const mapReducer = combineReducers({
  mapType: mapTypeReducer,
  isMapSettingsPanelVisible: mapSettingsPanelReducer,
});
