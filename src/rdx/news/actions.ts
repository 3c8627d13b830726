import {createAction} from '../helpers/actions';

/** The id of the newest entry that the worker has seen. */
export const markLastViewedNewsAction = createAction<string>('@news/MARK_LAST_VIEWED');
