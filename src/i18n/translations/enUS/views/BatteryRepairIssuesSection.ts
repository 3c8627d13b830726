export const BatteryRepairIssuesSection = {};
