export const MechanicStatisticsScreen = {};
