const EQUATOR = 40_075_017;

export function convertMetersToDegreesAtLatitude(metres: number, latitude: number) {
  const latDegrees = (360 * metres) / EQUATOR;
  return {latDegrees, lngDegrees: latDegrees / Math.cos((latitude * Math.PI) / 180)};
}
