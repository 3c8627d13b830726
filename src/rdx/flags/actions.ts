import {createAsyncAction} from '../helpers/actions';

/**
 * Syncs the feature flags, and retries after a failure. Flags are also synced after a login, after a long move and when
 * another city is selected.
 */
export const flagsSyncAsyncAction = createAsyncAction('@flags/SYNC');
export const {success: flagsSyncSuccessAction, failure: flagsSyncFailureAction} = flagsSyncAsyncAction;
