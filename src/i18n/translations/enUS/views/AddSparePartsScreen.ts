export const AddSparePartsScreen = {
  title: 'Add spare parts',
  logSpareParts: 'Log spare parts',
  logSparePartsNotice: 'Selected part(s) will be added to each of the {count} scanned vehicles',
  logSparePartsSuccess: 'Spare parts added',
  scannerMessage: 'Scan all the vehicles in order to complete the maintenance flow',
};
