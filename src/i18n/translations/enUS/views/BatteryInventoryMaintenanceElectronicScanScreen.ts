export const BatteryInventoryMaintenanceElectronicScanScreen = {};
