export const RebalanceDeployQrScannerScreen = {};
