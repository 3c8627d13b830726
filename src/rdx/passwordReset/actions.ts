import {createAction, createAsyncAction} from '../helpers/actions';

export const requestPasswordResetAsyncAction = createAsyncAction<{email: string}>({
  request: '@passwordReset/REQUEST_RESET_REQUEST',
  success: '@passwordReset/REQUEST_RESET_SUCCESS',
  failure: '@passwordReset/REQUEST_RESET_FAILURE',
});
export const clearRequestPasswordResetAction = createAction('@passwordReset/CLEAR_REQUEST_RESET');

export const resetPasswordAsyncAction = createAsyncAction<{password: string; token: string}>({
  request: '@passwordReset/RESET_REQUEST',
  success: '@passwordReset/RESET_SUCCESS',
  failure: '@passwordReset/RESET_FAILURE',
});
export const clearResetPasswordAction = createAction('@passwordReset/CLEAR_RESET');
