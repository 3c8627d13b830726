export const ScooterMenu = {
  replaceQRPlate: 'Replace QR',
  replaceLicensePlate: 'Replace license plate',
  unlockHelmet: 'Unlock helmet',
  lockHelmet: 'Lock helmet',
  lockCable: 'Lock cable',
  unlockCable: 'Unlock cable',
  takePhoto: "Take photo from scooter's camera",
};
