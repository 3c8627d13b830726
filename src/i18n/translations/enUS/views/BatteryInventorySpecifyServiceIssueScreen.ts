export const BatteryInventorySpecifyServiceIssueScreen = {
  title: 'Specify issue',
};
