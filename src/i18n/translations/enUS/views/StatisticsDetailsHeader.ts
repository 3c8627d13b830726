export const StatisticsDetailsHeader = {};
