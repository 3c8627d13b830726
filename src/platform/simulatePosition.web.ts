/**
 * Places the app at the position that the development backend's phone page has chosen, because the map would be empty
 * outside the sample city. The page passes the position in the name of the frame that contains the app, as
 * "latitude,longitude".
 */
export function simulatePosition(): void {
  const [latitude, longitude] = window.name.split(',').map(Number);
  if (!latitude || !longitude) return;

  const coords = {latitude, longitude, accuracy: 10, altitude: null, heading: null, speed: null};
  const reportPosition = (onPosition: PositionCallback) =>
    window.setTimeout(() => onPosition({coords, timestamp: Date.now()} as GeolocationPosition));
  Object.assign(navigator.geolocation, {getCurrentPosition: reportPosition, watchPosition: reportPosition});

  const query = navigator.permissions.query.bind(navigator.permissions);
  navigator.permissions.query = async permission =>
    permission.name === 'geolocation' ? ({state: 'granted'} as PermissionStatus) : query(permission);
}
