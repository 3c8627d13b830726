export const UsedSparePartsStatisticsScreen = {};
