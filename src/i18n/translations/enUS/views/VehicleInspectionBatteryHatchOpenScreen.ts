export const VehicleInspectionBatteryHatchOpenScreen = {};
