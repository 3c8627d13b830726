export const BatteryInventoryBatteryDetailsCard = {};
