export const StatisticsScreen = {};
