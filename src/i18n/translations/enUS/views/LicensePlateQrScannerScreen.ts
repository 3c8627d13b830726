export const LicensePlateQrScannerScreen = {
  scanQrCode: 'Scan the license plate QR code',
  confirmTitle: 'Confirm license plate replacement',
  confirmMessage:
    'Scooter ({vehicle}) will have a new license plate info and new data will be stored in the license plate report.',
  successSnackbarMessage: '✅ License plate has been replaced',
  errorTitle: 'Something went wrong',
  scannerErrorTitle: 'Please scan license plate QR code',
};
