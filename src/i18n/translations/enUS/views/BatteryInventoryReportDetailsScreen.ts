export const BatteryInventoryReportDetailsScreen = {
  pickup: {
    screenTitle: 'Pickup ({id})',
  },
  fields: {
    emptyBatteries: 'Discharged batteries',
    fullBatteries: 'Charged batteries',
    faultyBatteries: 'Damaged batteries',
    comment: 'Note (optional)',
  },
  return: {
    screenTitle: 'Return ({id})',
  },
};
