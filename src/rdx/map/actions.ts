import {createAction} from '../helpers/actions';
import type {MapType} from './MapType';

export const setMapTypeAction = createAction<MapType>('@map/SET_MAP_TYPE');
/** Payload: true opens the panel, false closes it. Without a payload, the panel is toggled. */
export const toggleMapSettingsPanelAction = createAction<boolean | void>('@map/TOGGLE_SETTINGS_PANEL');
