export const BatteryRepairIssuesSection = {
  noIssues: 'No issues added yet',
  addIssue: 'Add issue',
};
