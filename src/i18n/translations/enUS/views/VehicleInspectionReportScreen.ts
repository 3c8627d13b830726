export const VehicleInspectionReportScreen = {};
