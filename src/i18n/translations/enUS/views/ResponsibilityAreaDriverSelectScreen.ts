export const ResponsibilityAreaDriverSelectScreen = {
  screenTitle: 'Select driver',
  noDriversPlaceholderWithSearch: 'No drivers found for "{searchValue}"',
  noDriversPlaceholder: 'There are no drivers',
};
