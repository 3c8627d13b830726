export const FixedIssuesStatisticsScreen = {};
