import {createAsyncAction} from '../helpers/actions';

/**
 * Syncs the feature flags, and retries after a failure. Other triggers for a sync are a login, a move of roughly 11 km
 * and the selection of another city.
 */
export const syncFeatureFlagsAsyncAction = createAsyncAction('@flags/SYNC');
export const {success: flagsSyncSuccessAction, failure: flagsSyncFailureAction} = syncFeatureFlagsAsyncAction;
