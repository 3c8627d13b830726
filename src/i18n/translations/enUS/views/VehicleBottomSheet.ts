export const VehicleBottomSheet = {};
