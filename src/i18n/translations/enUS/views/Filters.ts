export const Filters = {
  errorTitle: 'Something went wrong',
  errorMessage: 'We were unable to fetch available filters. Please try reset filters and reload.',
  resetAndReload: 'Reset and reload',
  loading: 'Getting available filters',
  placeholder: 'No filters are available',
  title: 'Filters',
  reset: 'Reset',
};
