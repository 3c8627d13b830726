export const RepairQrScannerScreen = {};
