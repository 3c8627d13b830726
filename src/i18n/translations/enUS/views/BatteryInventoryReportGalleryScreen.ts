export const BatteryInventoryReportGalleryScreen = {
  pickup: {
    screenTitle: 'Pickup ({id})',
  },
  return: {
    screenTitle: 'Return ({id})',
  },
};
