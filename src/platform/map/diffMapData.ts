import type {Feature, FeatureCollection} from 'geojson';
import type {GeoJSONSourceDiff} from 'maplibre-gl';

const isEqualList = (a: readonly unknown[], b: readonly unknown[]) =>
  a.length === b.length && a.every((value, index) => value === b[index]);

function isEqualPoint(a: Feature, b: Feature): boolean {
  if (a.geometry.type !== 'Point' || b.geometry.type !== 'Point') return false;
  const [from, to] = [a.properties ?? {}, b.properties ?? {}];
  const names = Object.keys(from);
  return (
    isEqualList(a.geometry.coordinates, b.geometry.coordinates) &&
    names.length === Object.keys(to).length &&
    names.every(name => from[name] === to[name])
  );
}

/**
 * What has changed between two sets of points, so that the engine need not read thousands again for a few.
 * Undefined when there is no telling, or when most has changed.
 */
export function diffMapData(old: FeatureCollection, next: FeatureCollection): GeoJSONSourceDiff | undefined {
  const byId = new Map(old.features.map(feature => [feature.id, feature]));
  if (!next.features.length || byId.size !== old.features.length || byId.has(undefined)) return undefined;
  const seen = new Set<Feature['id']>();
  const add: Feature[] = [];
  for (const feature of next.features) {
    const {id} = feature;
    if (id === undefined || seen.has(id)) return undefined;
    seen.add(id);
    const before = byId.get(id);
    if (!before || !isEqualPoint(before, feature)) add.push(feature);
  }
  const remove = [...byId.keys()].filter((id): id is string | number => !seen.has(id));
  return add.length + remove.length < next.features.length / 2 ? {add, remove} : undefined;
}
