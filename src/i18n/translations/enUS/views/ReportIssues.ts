export const ReportIssues = {
  title: 'Report issues',
  addIssue: 'Add Issue',
};
