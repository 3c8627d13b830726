export const UsedSpareParts = {};
