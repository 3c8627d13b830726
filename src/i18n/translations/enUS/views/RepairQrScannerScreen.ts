export const RepairQrScannerScreen = {
  scanQrCode: 'Scan QR or Frame VIN code to display vehicle info and issues',
};
