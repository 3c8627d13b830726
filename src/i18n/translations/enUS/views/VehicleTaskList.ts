export const VehicleTaskList = {};
