export const VehicleTaskDescriptionScreen = {
  logAttempt: 'Log attempt',
  attemptHistoryErrorTitle: 'Unable to load attempt history',
  attemptHistory: 'Attempt history',
  attemptIndex: 'Attempt {index}',
  attemptHistoryEmpty: 'No search attempts for this task',
  activityLog: 'Activity log',
  taskInfo: 'Task info',
  opened: 'Opened',
  reason: 'Reason',
  lastRide: 'Last ride',
  reasons: {
    battery_charge_level: 'Battery charge level',
    lost_gps: 'Lost GPS',
    no_status_update: 'No status update',
    critical_error: 'Critical errors',
    critical_battery_error: 'Critical battery error',
    vehicle_state: 'Vehicle state',
    vehicle_markers: 'Vehicle markers',
    vehicle_location: 'Vehicle location',
    order_inactivity: 'Order inactivity',
    charger_report: 'Charger report',
    vehicle_started: 'Vehicle started',
    vehicle_on_the_ground: 'Vehicle on the ground',
  },
  description: {
    collect:
      'Find the vehicle and collect it by scanning its code. The task is completed:\n\n— for an online vehicle, once its state is “Collected”;\n— for an offline vehicle, once you have scanned it and its state is “Collected”.\nThe task will be closed within 30 seconds after completion.',
    search:
      'Search for the lost vehicle and collect it once it is found.\n\nIf you can’t find or reach the vehicle, log the attempt. There must be 8 hours between logged attempts.',
    deploy:
      'Deploy the vehicle in a deployment area that holds fewer vehicles than its maximum.\n\nThe task will be closed within 30 seconds after completion.',
    rebalance:
      'Collect the vehicle and deploy it in a deployment area that holds fewer vehicles than its maximum.\n\nThe task will be closed within 30 seconds after completion.',
    battery_swap:
      'Replace the battery of the vehicle. The task is completed and closed automatically once the battery charge is higher than 60%.\n\nThe task will be closed within 30 seconds after completion.',
    safety_check:
      'Inspect the condition of the vehicle and report any issues. The task will be closed within 30 seconds after completion.',
    park: 'Move the vehicle to a place where it is parked correctly.\n\nWhile it is being moved, the state of the vehicle is “Ongoing”. The task is closed when the vehicle is locked again.',
    licence_plate_replacement:
      'Attach a new license plate and scan it. The task is closed as soon as the new license plate is saved.',
    missing_helmet:
      'Put a helmet back on the vehicle and lock it. The task is closed as soon as the vehicle reports the helmet.',
    on_street_repair:
      'Fix the vehicle on the spot and mark the fixed issues. The task is closed as soon as the repair is submitted.',
  },
};
