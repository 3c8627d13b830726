export const RebalanceErrorDialog = {};
