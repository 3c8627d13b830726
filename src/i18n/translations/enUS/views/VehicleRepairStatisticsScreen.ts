export const VehicleRepairStatisticsScreen = {};
