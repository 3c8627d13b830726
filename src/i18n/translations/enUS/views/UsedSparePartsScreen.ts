export const UsedSparePartsScreen = {};
