export const CheckInScreen = {
  errorTitle: 'Something went wrong',
  successMessage: 'Collection task completed ({vehicle})',
  successMessageWithIssues: '⚠️ Vehicle ({vehicle}) is collected, but should be assigned to the maintenance section.',
  alreadyScannedMessage: 'Collection task already closed ({vehicle})',
};
