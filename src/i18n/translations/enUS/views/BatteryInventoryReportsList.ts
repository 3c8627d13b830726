export const BatteryInventoryReportsList = {};
