import {createAction} from '../helpers/actions';

/** With the city's id, 0 for "by my location", or null when none is chosen any more. */
export const setActiveCityAction = createAction<number | null>('@activeCity/SET_ACTIVE_CITY');
