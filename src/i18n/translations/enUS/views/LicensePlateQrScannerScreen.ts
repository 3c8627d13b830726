export const LicensePlateQrScannerScreen = {};
