export const MissingSparePartsScreen = {};
