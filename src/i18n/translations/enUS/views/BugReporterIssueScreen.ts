export const BugReporterIssueScreen = {};
