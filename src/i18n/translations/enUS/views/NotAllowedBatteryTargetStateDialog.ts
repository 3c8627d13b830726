export const NotAllowedBatteryTargetStateDialog = {};
