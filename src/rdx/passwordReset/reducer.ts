import {combineReducers} from 'redux';

import {createRequestReducer} from '../helpers/reducers';
import {requestPasswordResetAsyncAction, resetPasswordAsyncAction} from './actions';

export const passwordResetReducer = combineReducers({
  requestReset: createRequestReducer(requestPasswordResetAsyncAction, {keepPayload: true}),
  // Don't keep the payload, because it contains the new password and the reset token.
  reset: createRequestReducer(resetPasswordAsyncAction),
});
