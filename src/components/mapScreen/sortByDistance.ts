import type {Coordinates} from '../../utils/calculateDistance';

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/**
 * Returns a sorted copy with the nearest item first. Items without a position come last. The calculation treats the
 * city as flat: that's precise enough for sorting, and thousands of exact distances would make scrolling slow.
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
