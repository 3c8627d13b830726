import isEqual from 'fast-deep-equal';

import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';

/**
 * One entry for each vehicle, the first. What did not change keeps its old object, and the whole list
 * too when nothing did: thousands come with every poll, and a new object is drawn anew.
 */
export function reuseUnchangedVehicles(
  previous: CollectableVehicle[],
  response: Iterable<CollectableVehicle>,
): CollectableVehicle[] {
  const result: CollectableVehicle[] = [];
  const ids = new Set<number>();
  let previousById: Map<number, CollectableVehicle> | undefined;
  let hasChanged = false;
  for (const vehicle of response) {
    const {vehicle_id: id} = vehicle;
    if (ids.has(id)) continue;
    ids.add(id);
    // The order hardly ever changes, so the index is mostly spared.
    let reusedVehicle: CollectableVehicle | undefined = previous[result.length];
    if (reusedVehicle?.vehicle_id !== id) {
      hasChanged = true;
      previousById ??= new Map(previous.map(old => [old.vehicle_id, old]));
      reusedVehicle = previousById.get(id);
    }
    if (!reusedVehicle || !isEqual(reusedVehicle, vehicle)) {
      hasChanged = true;
      reusedVehicle = vehicle;
    }
    result.push(reusedVehicle);
  }
  return hasChanged || result.length !== previous.length ? result : previous;
}
