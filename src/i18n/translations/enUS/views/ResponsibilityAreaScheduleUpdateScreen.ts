export const ResponsibilityAreaScheduleUpdateScreen = {
  screenTitle: 'Update period',
  noScheduleOrArea: 'Schedule or area is not found',
  successMessage: {
    title: 'Schedule updated',
    message: 'The schedule for the driver {driverName} in the {areaName} area has been successfully updated.',
  },
};
