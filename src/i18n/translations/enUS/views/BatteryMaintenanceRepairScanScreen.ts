export const BatteryMaintenanceRepairScanScreen = {
  scannerMessage: 'Scan battery to display its details and issues',
  title: 'Battery maintenance',
};
