import {combineReducers} from 'redux';

import {createRequestReducer} from '../helpers/reducers';
import {
  clearRequestPasswordResetAction,
  clearResetPasswordAction,
  requestPasswordResetAsyncAction,
  resetPasswordAsyncAction,
} from './actions';

export const passwordResetReducer = combineReducers({
  requestReset: createRequestReducer(requestPasswordResetAsyncAction, {
    keepPayload: true,
    clearOn: [clearRequestPasswordResetAction],
  }),
  // Without the payload: it holds the new password and the reset token.
  reset: createRequestReducer(resetPasswordAsyncAction, {clearOn: [clearResetPasswordAction]}),
});

export type PasswordResetSlice = ReturnType<typeof passwordResetReducer>;
