import {createAction} from '../helpers/actions';

/** Payload: ID of the newest entry that the worker has seen. */
export const markLastViewedNewsAction = createAction<string>('@news/MARK_LAST_VIEWED');
