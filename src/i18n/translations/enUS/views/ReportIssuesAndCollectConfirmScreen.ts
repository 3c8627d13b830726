export const ReportIssuesAndCollectConfirmScreen = {
  title: 'Review scooter condition',
  message: 'Will you collect the vehicle now?',
};
