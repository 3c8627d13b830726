export const BatteryInventoryMultiBatteryQRScannerOverlay = {
  scannedCounter: '{scannedCount, plural, one {# battery} other {# batteries}} scanned',
};
