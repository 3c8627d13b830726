export const VehicleSearchDebugScreen = {};
