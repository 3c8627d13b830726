export const BatteryRepairUsedSparePartsSection = {};
