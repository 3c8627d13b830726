export const DetectedLostVehicles = {};
