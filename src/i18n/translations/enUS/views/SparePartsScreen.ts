export const SparePartsScreen = {};
