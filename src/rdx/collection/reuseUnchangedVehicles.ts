import isEqual from 'fast-deep-equal';

import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';

/**
 * Removes duplicates and excluded vehicles, and reuses the previous objects for unchanged ones. If nothing has changed,
 * returns the previous list. Each poll returns thousands of vehicles, and every new object would cause a re-render.
 */
export function reuseUnchangedVehicles(
  previous: CollectableVehicle[],
  response: Iterable<CollectableVehicle>,
  excludedIds: number[],
): CollectableVehicle[] {
  const result: CollectableVehicle[] = [];
  const ids = new Set(excludedIds);
  let previousById: Map<number, CollectableVehicle> | undefined;
  let hasChanged = false;
  for (const vehicle of response) {
    const {vehicle_id: id} = vehicle;
    if (ids.has(id)) continue;
    ids.add(id);
    // The order rarely changes, so first check the vehicle at the same position in the previous list. That way,
    // `previousById` is usually not needed.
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
