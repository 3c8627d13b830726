export const BatteryInventorySendToServiceSuccessDialog = {
  title: 'Battery was sent',
  message: 'Battery {batteryId} was successfully sent to service',
  titleMultiple: 'Batteries were sent',
  messageMultiple: '{batteriesCount} batteries were successfully sent to service',
};
