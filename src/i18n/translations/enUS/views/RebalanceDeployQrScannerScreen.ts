export const RebalanceDeployQrScannerScreen = {
  scanQrCode: 'Scan QR code to deploy the vehicle',
  wrongVehicleErrorMessage:
    'Scanned for deploy vehicle (UUID: {scannedUuid}) is not the same as selected one (UUID: {targetUuid})',
};
