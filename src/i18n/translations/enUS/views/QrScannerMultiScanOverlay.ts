export const QrScannerMultiScanOverlay = {
  alreadyScannedVehicle: 'Vehicle already scanned ({vehicle})',
  scannedNotice: '{count, plural, one {# vehicle} other {# vehicles}} scanned',
  errorTitle: 'Oops!',
  invalidStateVehicle: 'Vehicle need to be moved to service state before action',
  errorModelMessage: 'Vehicles should be of the same model',
};
