export const BatteryInventoryFailedBatteryDialog = {
  title: 'Battery was not changed',
  message: 'The battery state was not changed due to an error:\n{message}',
};
