export const PauseRepairSummaryScreen = {};
