export const SparePartTrackingScreen = {
  scanQrCode: 'Please scan the code of the spare part\nto add it as a used part',
};
