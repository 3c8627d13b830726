export const BatteryInventoryReportReturnScreen = {};
