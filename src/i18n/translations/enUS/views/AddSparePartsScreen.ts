export const AddSparePartsScreen = {};
