export const BatteryInventorySendFaultyBatteryToServiceDialog = {};
