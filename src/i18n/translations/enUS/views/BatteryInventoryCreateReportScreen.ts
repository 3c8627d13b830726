export const BatteryInventoryCreateReportScreen = {
  pickup: {
    screenTitle: 'Pickup report',
    successMessage: {
      title: 'Pickup report is created',
      message: 'Report on picked up batteries is submitted. It is now available on the Battery inventory screen.',
    },
  },
  return: {
    screenTitle: 'Return report',
    successMessage: {
      title: 'Return report is created',
      message: 'Report on returned batteries is submitted. It is now available on the Battery inventory screen.',
    },
  },
};
