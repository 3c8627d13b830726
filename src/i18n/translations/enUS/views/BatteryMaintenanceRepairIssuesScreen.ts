export const BatteryMaintenanceRepairIssuesScreen = {
  title: 'Battery issues',
};
