export const VehicleFeatureList = {};
