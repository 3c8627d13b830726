export const TransitScreen = {
  transitFlowNotAvailable: 'Transit flow is not available outside warehouse area.',
  scannerMessage: 'Scan vehicles in order to change transit state',
  moveInTransitTitle: 'Move to transit',
  moveToCollectedTitle: 'Move to collected',
  submitAdditional: 'Submit additional vehicles',
  submitFailed: 'Submit failed vehicles',
};
