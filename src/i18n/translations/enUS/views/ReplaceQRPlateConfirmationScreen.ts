export const ReplaceQRPlateConfirmationScreen = {};
