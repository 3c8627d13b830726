export const VehicleScannerScreen = {};
