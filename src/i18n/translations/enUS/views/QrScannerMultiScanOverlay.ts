export const QrScannerMultiScanOverlay = {};
