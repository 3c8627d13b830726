export const BatteryInventorySendToServiceSuccessDialog = {};
