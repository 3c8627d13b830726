export const BatteryInventoryFailedBatteryDialog = {};
