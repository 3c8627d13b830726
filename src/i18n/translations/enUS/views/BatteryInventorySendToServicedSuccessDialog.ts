export const BatteryInventorySendToServicedSuccessDialog = {
  title: 'Battery was marked as serviced',
  message: 'Battery {batteryId} was successfully marked as serviced',
  titleMultiple: 'Batteries were marked as serviced',
  messageMultiple: '{batteriesCount} batteries were marked as serviced',
};
