export const RepairStartScreen = {};
