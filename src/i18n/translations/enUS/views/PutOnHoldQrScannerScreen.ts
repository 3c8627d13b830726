export const PutOnHoldQrScannerScreen = {
  scannerMessageError: {
    onHold:
      'Vehicle {vehicle} is in wrong state. You can put vehicle on hold only from “Collected” and “Waiting for deployment” states.',
    toCollected:
      'Vehicle {vehicle} is in wrong state. You move vehicle to “Collected” state only from “On hold” state.',
  },
  onHoldNotAvailable: 'On hold flow is not available outside warehouse area.',
  scannerMessage: 'Scan vehicles in order to change “On Hold” state',
  putOnHoldTitle: 'Put on hold',
  moveToCollectedTitle: 'Move to collected',
};
