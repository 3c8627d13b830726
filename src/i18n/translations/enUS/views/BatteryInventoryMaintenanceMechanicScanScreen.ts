export const BatteryInventoryMaintenanceMechanicScanScreen = {};
