export const BatteryInventoryEditReportScreen = {
  pickup: {
    screenTitle: 'Edit pickup report',
    successMessage: {
      title: 'Pickup report changed',
      message: 'Changes to report on picked up batteries are submitted.',
    },
  },
  return: {
    screenTitle: 'Edit return report',
    successMessage: {
      title: 'Return report changed',
      message: 'Changes to report on return batteries are submitted.',
    },
  },
};
