export const BatteryInventoryMultiBatteryQRScannerOverlay = {};
