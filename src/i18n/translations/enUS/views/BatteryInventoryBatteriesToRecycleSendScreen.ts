export const BatteryInventoryBatteriesToRecycleSendScreen = {};
