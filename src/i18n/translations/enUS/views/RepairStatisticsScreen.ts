export const RepairStatisticsScreen = {};
