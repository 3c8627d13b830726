import {createAction} from '../helpers/actions';

/**
 * Payload: city ID. Null and 0 both mean that no city is selected, so the server uses the worker's position. 0 is the
 * worker's choice ("by my location") and reloads the configuration. Null is a reset by the app and doesn't.
 */
export const setActiveCityAction = createAction<number | null>('@activeCity/SET_ACTIVE_CITY');
