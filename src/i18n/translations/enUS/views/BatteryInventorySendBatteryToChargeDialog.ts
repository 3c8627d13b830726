export const BatteryInventorySendBatteryToChargeDialog = {};
