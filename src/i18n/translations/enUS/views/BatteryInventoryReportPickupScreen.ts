export const BatteryInventoryReportPickupScreen = {};
