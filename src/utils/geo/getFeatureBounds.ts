import type {Coordinates} from '../calculateDistance';
import {convertMetersToDegreesAtLatitude} from './convertMetersToDegreesAtLatitude';

type BoundsCorner = [lng: number, lat: number];

/**
 * Returns the southwest and northeast corners of a box that extends `radius` meters from the position in each
 * direction.
 */
export function getFeatureBounds(
  position: Coordinates | null | undefined,
  {radius} = {radius: 500},
): [southWest: BoundsCorner, northEast: BoundsCorner] | null {
  if (!position) return null;
  const {lat, lng} = position;
  const {latDegrees, lngDegrees} = convertMetersToDegreesAtLatitude(radius, lat);
  return [
    [lng - lngDegrees, lat - latDegrees],
    [lng + lngDegrees, lat + latDegrees],
  ];
}
