export const BatteryMaintenanceRepairSuccessBottomModal = {};
