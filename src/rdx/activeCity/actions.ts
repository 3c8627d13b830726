import {createAction} from '../helpers/actions';

/**
 * Payload: city ID. Null and 0 both mean that no city is selected, so the server uses the worker's position. 0 replaces a
 * selected city and reloads the configuration. Null is dispatched if no city was selected, and doesn't reload it.
 */
export const setActiveCityAction = createAction<number | null>('@activeCity/SET_ACTIVE_CITY');
