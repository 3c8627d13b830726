export const VehicleTaskActions = {
  collect: 'Collect',
  licence_plate_replacement: 'Change license plate',
  rebalance: 'Rebalance',
  deploy: 'Deploy',
  battery_swap_cancel: 'Cancel swap',
  battery_swap: 'Swap',
  battery_swap_iot_error: 'Swap with IoT error',
  on_street_repair: 'Repair',
};
