export const ReplaceQRPlateConfirmationScreen = {
  title: 'Replace QR',
  vehicleDetailsTitle: 'Vehicle details',
  previousUUIDLabel: 'Previous UUID',
  newUUIDTitle: 'Will be replaced with',
  newUUIDLabel: 'New UUID',
  buttonTitleReplace: 'Replace',
  buttonTitleNewQR: 'Scan new QR',
  doneMessage: 'Replace of QR successfully finished',
};
