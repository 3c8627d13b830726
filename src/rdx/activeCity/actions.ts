import {createAction} from '../helpers/actions';

/** Payload: city ID. Null and 0 both mean that no city is selected, so the server uses the worker's position. */
export const setActiveCityAction = createAction<number | null>('@activeCity/SET_ACTIVE_CITY');
