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
      'Collect the vehicle and bring it to the warehouse. The task is closed as soon as the vehicle is marked as collected.',
    search:
      'Look for the vehicle around its last known location. Scan it to complete the task, or log an attempt if you can’t find or reach it. The task is closed as soon as the vehicle is found.',
    deploy:
      'Place the vehicle at a deployment spot and deploy it. The task is closed as soon as the vehicle is available to riders.',
    rebalance:
      'Collect the vehicle and deploy it at a recommended spot. The task is closed as soon as the vehicle is deployed there.',
    battery_swap:
      'Replace the battery with a charged one. The task is closed as soon as the vehicle reports the new charge level.',
    safety_check:
      'Inspect the condition of the vehicle and report any issues. The task is closed as soon as the safety check is submitted.',
    park: 'Move the vehicle to a place where it is parked correctly. The task is closed as soon as the new parking position is confirmed.',
    licence_plate_replacement:
      'Attach a new license plate and scan it. The task is closed as soon as the new license plate is saved.',
    missing_helmet:
      'Put a helmet back on the vehicle and lock it. The task is closed as soon as the vehicle reports the helmet.',
    on_street_repair:
      'Fix the vehicle on the spot and mark the fixed issues. The task is closed as soon as the repair is submitted.',
  },
};
