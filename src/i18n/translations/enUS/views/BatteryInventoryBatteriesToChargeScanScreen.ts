export const BatteryInventoryBatteriesToChargeScanScreen = {
  title: 'Send to charge',
  scannerMessage: 'Scan all the batteries that need to be sent to charging',
};
