export const VehicleInspectionBatteryHatchOpenScreen = {
  battery_lock: {
    header_unlocked: 'Battery isn’t locked',
    message_unlocked:
      'Insert the battery correctly to lock it. This app will stay locked as long as the battery isn’t locked.',
    reportIssueDescription: 'If you aren’t able to insert the battery correctly, report the issue.',
    header_locked: 'Battery is locked',
  },
  header_hatch_open: 'Battery hatch is open',
  message:
    'The app stays locked while the battery hatch on the scooter is open. To continue, please close the hatch securely.',
  reportIssueDescription: 'If for some reason the battery hatch cannot be closed, please report the issue.',
  header_hatch_closed: 'Battery hatch is closed',
};
