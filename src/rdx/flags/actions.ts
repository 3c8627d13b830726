import {createAction} from '../helpers/actions';

export const flagsSyncSuccessAction = createAction('@flags/SYNC_SUCCESS');
export const flagsSyncFailureAction = createAction<Error>('@flags/SYNC_FAILURE');
