export const SafetyCheckQrScanner = {
  scanQrCode: 'Scan QR or Frame VIN code to identify vehicle',
  wrongVehicleErrorMessage:
    'Selected for safety check vehicle (UUID: {targetUuid}) is not the same as scanned one (UUID: {scannedUuid})',
};
