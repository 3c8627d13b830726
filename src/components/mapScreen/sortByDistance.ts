import type {Coordinates} from '../../utils/calculateDistance';

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/**
 * Nearest first, in a copy; what has no place comes last. The flat map of one city is exact enough for an
 * order, and thousands of true distances would keep the list from scrolling.
 */
export function sortByDistance<Item extends Partial<Coordinates>>(items: readonly Item[], from: Coordinates): Item[] {
  const shrink = Math.cos(toRadians(from.lat));
  return items
    .map(item => {
      const {lat = Infinity, lng = Infinity} = item;
      return {item, distance: (lat - from.lat) ** 2 + ((lng - from.lng) * shrink) ** 2};
    })
    .sort((a, b) => (a.distance === b.distance ? 0 : a.distance - b.distance))
    .map(({item}) => item);
}
