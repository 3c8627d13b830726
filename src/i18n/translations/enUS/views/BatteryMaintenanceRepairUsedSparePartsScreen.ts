export const BatteryMaintenanceRepairUsedSparePartsScreen = {
  numberPcsAvailable: '{number} pcs',
  outOfStock: 'Out of stock',
  title: 'Select used spare parts',
};
