export const RequestPasswordResetScreen = {};
