export const SpotSearch = {
  title: 'Search Spots',
  searchPlaceholder: 'Search by name or ID...',
  resultsCount: '{count} of {total} spots',
  noSpotsFound: 'No spots found',
  unnamedSpot: 'Spot {id}',
  toDeploy: '{count} to deploy',
};
