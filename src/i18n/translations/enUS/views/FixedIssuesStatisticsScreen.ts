export const FixedIssuesStatisticsScreen = {
  title: 'Fixed issues',
};
