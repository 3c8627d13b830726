export const CollectionMapScreen = {
  errorTitle: 'Something went wrong',
  scan: 'Scan',
  logAttempt: 'Log attempt',
  scooterList: 'Vehicle list',
};
