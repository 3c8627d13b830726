export const BatteryInventoryEditReportScreen = {};
