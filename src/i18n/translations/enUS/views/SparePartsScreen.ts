export const SparePartsScreen = {
  missingTag: 'Missing',
  sparePartsLeft: '{number} pcs',
  noSparePartsLeft: 'Out of stock',
  searchInputPlaceholder: 'Search spare parts',
  searchNoResultsTitle: 'Item not found',
  searchNoResultsBody: 'try enter inventory number',
  searchQRScanButton: 'Scan item barcode',
  countsNotLoadedTitle: 'Could not reload the counts',
};
