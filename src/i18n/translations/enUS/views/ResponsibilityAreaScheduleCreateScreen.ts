export const ResponsibilityAreaScheduleCreateScreen = {
  screenTitle: 'Assign driver',
  noDriverOrArea: 'Driver or area is not found',
  successMessage: {
    title: 'Driver assigned',
    message: 'The driver {driverName} has been successfully assigned to the {areaName} area.',
  },
  scheduleForm: {
    header: 'Period',
    assignPermanently: 'Assign permanently',
    assignPermanentlyHint:
      'Driver will be assigned to area until being manually removed from the responsibility areas list',
    startDateEmptyError: 'Start date is required',
    endDateEmptyError: 'End date is required',
    endDateBeforeStartDateError: 'End date should be after start date',
  },
};
