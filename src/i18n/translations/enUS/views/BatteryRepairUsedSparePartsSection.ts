export const BatteryRepairUsedSparePartsSection = {
  noParts: 'No spare parts added yet',
  addPart: 'Add used spare part',
};
