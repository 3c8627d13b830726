export const StatisticsStartScreen = {};
