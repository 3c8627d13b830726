export const BatteryInventoryReportsList = {
  mainActions: {
    pickup: 'Submit pickup report',
    return: 'Submit return report',
  },
  item: {
    pickupTitle: 'Pickup ({id})',
    returnTitle: 'Return ({id})',
    status: {
      pending: 'Pending',
      confirmed: 'Confirmed',
      updated: 'Updated',
    },
  },
  placeholder: {
    message: 'No reports submitted',
  },
  confirm: {
    pickupTitle: 'Confirm pickup report?',
    returnTitle: 'Confirm return report?',
    message: 'Do that only after thoroughly reviewing the report and validating the number of batteries.',
  },
};
