export const AreasStatisticsScreen = {};
