export const BatteryMaintenanceRepairUsedSparePartsScreen = {};
