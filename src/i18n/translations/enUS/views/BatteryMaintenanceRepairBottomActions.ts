export const BatteryMaintenanceRepairBottomActions = {
  startRepair: 'Start repair',
  endRepair: 'End repair',
};
