export const SpotSearch = {
  title: 'Search Spots',
  searchPlaceholder: 'Search by name or ID...',
  resultsCount: '{count} of {total} spots',
  noSpotsFound: 'No spots found',
  toDeploy: '{count} to deploy',
};
