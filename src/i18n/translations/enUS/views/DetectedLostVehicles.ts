export const DetectedLostVehicles = {
  headerTitle: 'Lost vehicles detected',
  headerDescription:
    'There {count, plural, one {is a vehicle near you that needs} other {are # vehicles near you that need}} to be collected 🙏🏻',
};
