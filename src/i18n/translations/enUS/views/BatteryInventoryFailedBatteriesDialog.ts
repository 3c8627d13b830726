export const BatteryInventoryFailedBatteriesDialog = {
  title: 'Some batteries were not changed',
  message: "{failedCount}/{totalCount} batteries' states were not changed. See the list below:\n{message}",
};
