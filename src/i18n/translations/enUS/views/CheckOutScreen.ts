export const CheckOutScreen = {
  scannerMessage: 'Scan all the vehicles in order to start the deployment flow',
  duplicateScanMessage: 'The vehicle has been scanned and unlocked already.',
  successMessageWithChargeLevel:
    'Vehicle {vehicleUuid} (battery charge: {chargeLevel}%)\nunlocked for {unlockTimeout} minutes.\nDeployment task is in progress.',
};
