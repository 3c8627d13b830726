export const BatteryInventoryReportDetailsScreen = {};
