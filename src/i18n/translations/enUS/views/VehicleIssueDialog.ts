export const VehicleIssueDialog = {};
