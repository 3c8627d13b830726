export const BatteryInventorySendToRecycleSuccessDialog = {
  title: 'Battery was marked as recycled',
  message: 'Battery {batteryId} was successfully marked as recycled',
  titleMultiple: 'Batteries were marked as recycled',
  messageMultiple: '{batteriesCount} batteries were marked as recycled',
};
