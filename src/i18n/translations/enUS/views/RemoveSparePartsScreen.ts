export const RemoveSparePartsScreen = {
  title: 'Remove spare parts',
  resetAll: 'Reset all',
  selectAll: 'Select all',
  noticeMessage: 'Please select the missing parts you want to remove from scanned vehicles',
  removeSpareParts: 'Remove spare parts ({count})',
  removeSparePartsEmpty: 'Remove spare parts',
  removeSparePartsSuccess: 'Missing spare parts removed',
  scannerMessage: 'Scan all the vehicles in order to complete the maintenance flow',
};
