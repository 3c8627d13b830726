export const BatteryMaintenanceRepairScanScreen = {};
