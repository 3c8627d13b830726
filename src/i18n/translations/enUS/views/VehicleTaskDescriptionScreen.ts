export const VehicleTaskDescriptionScreen = {};
