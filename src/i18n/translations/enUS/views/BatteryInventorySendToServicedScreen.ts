export const BatteryInventorySendToServicedScreen = {};
