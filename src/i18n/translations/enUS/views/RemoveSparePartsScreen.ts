export const RemoveSparePartsScreen = {};
