export const BatteryInventoryPutBatteryOnHoldDialog = {};
