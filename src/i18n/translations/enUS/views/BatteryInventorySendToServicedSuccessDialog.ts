export const BatteryInventorySendToServicedSuccessDialog = {};
