const EQUATOR_LENGTH_METERS = 40_075_017;

export function convertMetersToDegreesAtLatitude(meters: number, latitude: number) {
  const latDegrees = (360 * meters) / EQUATOR_LENGTH_METERS;
  return {latDegrees, lngDegrees: latDegrees / Math.cos((latitude * Math.PI) / 180)};
}
