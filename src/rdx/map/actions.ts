import {createAction} from '../helpers/actions';
import type {MapType} from './MapType';

export const setMapTypeAction = createAction<MapType>('@map/SET_MAP_TYPE');
/** Opens or closes the panel; without a payload it turns it over. */
export const toggleMapSettingsPanelAction = createAction<boolean | void>('@map/TOGGLE_SETTINGS_PANEL');
