export const BatteryInventorySpecifyServiceIssueScreen = {};
