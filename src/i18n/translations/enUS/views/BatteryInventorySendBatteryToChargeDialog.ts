export const BatteryInventorySendBatteryToChargeDialog = {
  title: 'Send to charge?',
  message: 'Battery {batteryId} will be indicated as being in a charging state',
};
