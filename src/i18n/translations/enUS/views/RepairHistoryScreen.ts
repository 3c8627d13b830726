export const RepairHistoryScreen = {
  title: 'Repair history',
  noDataMessage: 'No repair entries yet',
  fixedIssuesText: '{amount, plural, =0 {issues} one {# issue} other {# issues}} fixed',
};
