export const ReviewRepairLogScreen = {};
