import type {Coordinates} from '../calculateDistance';
import {convertMetersToDegreesAtLatitude} from './convertMetersToDegreesAtLatitude';

type BoundsCorner = [lng: number, lat: number];

/** The south-west and the north-east corner of a box that reaches so many metres to each side. */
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
