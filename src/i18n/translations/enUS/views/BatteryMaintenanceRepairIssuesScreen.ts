export const BatteryMaintenanceRepairIssuesScreen = {};
