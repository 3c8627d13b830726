export const BatteryInventoryBatteriesToHoldScanScreen = {
  title: 'Put on hold',
  scannerMessage: 'Scan all the batteries that need to be put on hold',
};
