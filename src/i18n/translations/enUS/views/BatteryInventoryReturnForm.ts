export const BatteryInventoryReturnForm = {};
