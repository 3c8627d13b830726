export const DeployPhotoDetailsScreen = {
  title: 'Deployment photo',
  chargerLabel: 'Charger',
  locationLabel: 'Location',
  showOnMapLabel: 'Show on a map',
  vehicleListTitle: 'List of deployed vehicles',
};
