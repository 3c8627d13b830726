export const BatteryInventoryBatteriesToChargeScanScreen = {};
