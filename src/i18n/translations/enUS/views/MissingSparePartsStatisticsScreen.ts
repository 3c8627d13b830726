export const MissingSparePartsStatisticsScreen = {};
