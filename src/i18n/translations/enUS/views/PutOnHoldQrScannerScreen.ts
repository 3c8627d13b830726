export const PutOnHoldQrScannerScreen = {};
