export const VehicleSearchDebugScreen = {
  title: 'Search vehicles',
  checkAuthButton: 'Check auth',
  requestAuthButton: 'Request auth',
  startRangingButton: 'Start ranging',
  stopRangingButton: 'Stop ranging',
  listenerBeaconsTitle: 'Listener beacons',
  searchNotActivePlaceholder: 'Search is not active',
  globalBeaconsTitle: 'Global state beacons',
  globalBeaconsEmptyPlaceholder: 'List is empty',
};
