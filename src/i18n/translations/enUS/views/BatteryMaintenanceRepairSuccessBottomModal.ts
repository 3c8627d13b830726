export const BatteryMaintenanceRepairSuccessBottomModal = {
  title: 'Battery repair completed',
  message: 'Battery {batteryId} was successfully sent to collected',
};
