export const RepairHistoryScreen = {};
