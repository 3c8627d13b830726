export const BatteryMaintenanceStartScreen = {};
