export const BatteryInventorySendFaultyBatteryToServiceDialog = {
  title: 'Faulty battery detected',
  message: 'We can’t operate Battery {batteryId}. Please send it for service.',
};
