export const BatteryInventoryCreateBatteryDialog = {};
