export const VehicleTaskActions = {};
