export const BatteryInventoryCreateReportScreen = {};
