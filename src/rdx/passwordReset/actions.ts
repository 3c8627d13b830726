import {createAction, createAsyncAction} from '../helpers/actions';

export const clearRequestPasswordResetAction = createAction('@passwordReset/CLEAR_REQUEST_RESET');
export const requestPasswordResetAsyncAction = createAsyncAction<{email: string}>(
  '@passwordReset/REQUEST_RESET_REQUEST',
  {resetOn: [clearRequestPasswordResetAction]},
);

export const clearResetPasswordAction = createAction('@passwordReset/CLEAR_RESET');
export const resetPasswordAsyncAction = createAsyncAction<{password: string; token: string}>(
  '@passwordReset/RESET_REQUEST',
  {resetOn: [clearResetPasswordAction]},
);
