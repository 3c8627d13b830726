export const VehicleTaskList = {
  title: 'Tasks ({count})',
  vehicleTaskPriority: '{value} priority',
  vehicleTaskAttempts: '{count} attempts',
};
