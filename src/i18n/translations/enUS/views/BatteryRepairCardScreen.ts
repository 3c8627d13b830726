export const BatteryRepairCardScreen = {};
