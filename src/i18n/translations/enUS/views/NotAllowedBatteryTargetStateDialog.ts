export const NotAllowedBatteryTargetStateDialog = {
  title: 'Battery state change is not allowed',
  message: 'Battery {batteryId} is {batteryState} now. It cannot be changed to {targetBatteryState} state',
};
