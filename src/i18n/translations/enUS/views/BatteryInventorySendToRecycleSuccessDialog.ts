export const BatteryInventorySendToRecycleSuccessDialog = {};
