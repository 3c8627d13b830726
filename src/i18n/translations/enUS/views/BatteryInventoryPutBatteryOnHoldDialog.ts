export const BatteryInventoryPutBatteryOnHoldDialog = {
  title: 'Put on hold?',
  message: 'Battery {batteryId} will be indicated as being in an on hold state',
};
