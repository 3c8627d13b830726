export const ReplaceQRPlateScannerScreen = {
  nextQRHint: 'Scan new QR code plate',
  previousQRHint: 'Scan vehicle with old UUID',
  theSameUUIDErrorMessage: 'Looks like the same UUID was scanned. Please check!',
  theInvalidUUIDErrorMessage: 'Looks like something wrong with UUID. Please check!',
  defaultErrorTitle: 'Oops!',
};
