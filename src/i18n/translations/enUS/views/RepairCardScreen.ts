export const RepairCardScreen = {};
