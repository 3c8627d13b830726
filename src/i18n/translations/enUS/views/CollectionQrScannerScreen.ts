export const CollectionQrScannerScreen = {};
