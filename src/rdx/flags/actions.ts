import {createAsyncAction} from '../helpers/actions';

/** A login, a long move or another city sync the flags too; the request asks again after a failure. */
export const flagsSyncAsyncAction = createAsyncAction('@flags/SYNC');
export const {success: flagsSyncSuccessAction, failure: flagsSyncFailureAction} = flagsSyncAsyncAction;
