export const SparePartTrackingScreen = {};
