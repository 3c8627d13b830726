import {createAction} from '../helpers/actions';

/** Payload: ID of the latest news item that the worker has seen. */
export const markLastViewedNewsAction = createAction<string>('@news/MARK_LAST_VIEWED');
