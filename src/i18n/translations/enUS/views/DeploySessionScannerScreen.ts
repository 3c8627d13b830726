export const DeploySessionScannerScreen = {};
