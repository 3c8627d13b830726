export const BugReporterIssueScreen = {
  sentTitle: 'Your report has been sent',
  sentMessage: 'Thank you for the feedback.',
  errorTitle: 'Something went wrong',
  debugDataCopied: 'Debug data copied to clipboard',
};
