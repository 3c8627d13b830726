export const UndoPopup = {
  collected: '{vehicleId} collected',
  undo: 'UNDO',
  batteryReplaced: '{vehicleId} started battery replacement',
  failBatterySwapReceived: 'Battery swap cancelled',
  vehicleDeployed: '{vehicleId} deployed',
};
