export const BatteryInventoryBatteriesToHoldScanScreen = {};
