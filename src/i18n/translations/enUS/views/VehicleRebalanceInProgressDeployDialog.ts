export const VehicleRebalanceInProgressDeployDialog = {};
