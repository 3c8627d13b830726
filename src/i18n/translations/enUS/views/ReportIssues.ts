export const ReportIssues = {};
