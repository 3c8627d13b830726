export const VehicleCard = {};
