export const VehicleScannerScreen = {
  returnToScannerButton: 'RETURN TO SCANNER',
};
