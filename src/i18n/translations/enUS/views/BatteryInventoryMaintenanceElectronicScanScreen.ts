export const BatteryInventoryMaintenanceElectronicScanScreen = {
  title: 'Scan battery',
  scannerMessage: 'Scan batteries to send them to {targetState} state',
};
