export const BatteryMaintenanceRepairBottomActions = {};
