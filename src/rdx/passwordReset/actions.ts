import {createAction, createAsyncAction} from '../helpers/actions';

export const clearRequestPasswordResetAction = createAction('@passwordReset/CLEAR_REQUEST_RESET');
export const requestPasswordResetAsyncAction = createAsyncAction<{email: string}>(
  '@passwordReset/REQUEST_RESET_REQUEST',
  {clearOn: [clearRequestPasswordResetAction]},
);

export const clearResetPasswordAction = createAction('@passwordReset/CLEAR_RESET');
export const resetPasswordAsyncAction = createAsyncAction<{password: string; token: string}>(
  '@passwordReset/RESET_REQUEST',
  {clearOn: [clearResetPasswordAction]},
);
