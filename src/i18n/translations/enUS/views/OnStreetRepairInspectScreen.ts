export const OnStreetRepairInspectScreen = {};
