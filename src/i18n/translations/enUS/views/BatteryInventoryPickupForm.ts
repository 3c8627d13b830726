export const BatteryInventoryPickupForm = {};
