export const BatteryInventoryFailedBatteriesDialog = {};
