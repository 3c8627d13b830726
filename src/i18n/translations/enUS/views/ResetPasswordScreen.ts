export const ResetPasswordScreen = {};
