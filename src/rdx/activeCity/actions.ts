import {createAction} from '../helpers/actions';

/** Payload: ID of the city, 0 for the city at the worker's position, or null to reset the selection. */
export const setActiveCityAction = createAction<number | null>('@activeCity/SET_ACTIVE_CITY');
