import {createAsyncAction} from '../helpers/actions';

/**
 * Fetches the feature flags. The request action is only dispatched to retry a failed sync. The first attempt is
 * triggered by other actions, such as a login or the selection of another city.
 */
export const syncFeatureFlagsAsyncAction = createAsyncAction('@flags/SYNC');
export const {success: flagsSyncSuccessAction, failure: flagsSyncFailureAction} = syncFeatureFlagsAsyncAction;
