import {calculateDistance, type Coordinates} from '../../../utils/calculateDistance';
import {convertMetersToDegreesAtLatitude} from '../../../utils/geo/convertMetersToDegreesAtLatitude';

const MIN_PHOTO_TO_SPOT_DISTANCE_M = 10;
const PHOTO_OFFSET_M = 30;

interface WithDisplayCoordinates {
  displayCoordinates?: Coordinates;
}

/** Moves a photo marker away from the nearest spot if it would cover that spot. */
export function calculatePhotoMarkerOffset<Point extends Coordinates>(
  point: Point,
  spots: readonly Coordinates[],
  minDistance = MIN_PHOTO_TO_SPOT_DISTANCE_M,
  offset = PHOTO_OFFSET_M,
): Point & WithDisplayCoordinates {
  let nearestSpot: Coordinates | undefined;
  let nearestDistance = minDistance;
  const {latDegrees: minDistanceDegrees} = convertMetersToDegreesAtLatitude(minDistance, point.lat);
  for (const spot of spots) {
    // Skip most spots, because `calculateDistance` is slow and a map can have hundreds of spots and photos.
    if (Math.abs(spot.lat - point.lat) > minDistanceDegrees) continue;
    const distance = calculateDistance(point, spot);
    if (distance < nearestDistance) {
      nearestSpot = spot;
      nearestDistance = distance;
    }
  }
  if (!nearestSpot) return point;

  const latDifference = point.lat - nearestSpot.lat;
  const lngDifference = point.lng - nearestSpot.lng;
  const length = Math.hypot(latDifference, lngDifference);
  const {latDegrees, lngDegrees} = convertMetersToDegreesAtLatitude(offset, point.lat);
  return {
    ...point,
    displayCoordinates: {
      lat: point.lat + (length ? latDifference / length : 0) * latDegrees,
      lng: point.lng + (length ? lngDifference / length : 1) * lngDegrees,
    },
  };
}

export const getDisplayCoordinates = ({lat, lng, displayCoordinates}: Coordinates & WithDisplayCoordinates) =>
  displayCoordinates ?? {lat, lng};
