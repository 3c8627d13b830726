export const ReplaceQRPlateScannerScreen = {};
