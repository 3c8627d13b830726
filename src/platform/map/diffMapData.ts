import type {Feature, FeatureCollection} from 'geojson';
import type {GeoJSONSourceDiff} from 'maplibre-gl';

const isEqualList = (a: readonly unknown[], b: readonly unknown[]) =>
  a.length === b.length && a.every((value, index) => value === b[index]);

function isEqualPoint(a: Feature, b: Feature): boolean {
  if (a === b) return true;
  if (a.geometry.type !== 'Point' || b.geometry.type !== 'Point') return false;
  const [from, to] = [a.properties ?? {}, b.properties ?? {}];
  const names = Object.keys(from);
  return (
    isEqualList(a.geometry.coordinates, b.geometry.coordinates) &&
    names.length === Object.keys(to).length &&
    names.every(name => from[name] === to[name])
  );
}

type ById = Map<Feature['id'], Feature>;

/** Each set of points is compared twice, first as the new one and then as the old one. */
const indexes = new WeakMap<FeatureCollection, ById>();

function indexById(data: FeatureCollection): ById {
  const known = indexes.get(data);
  if (known) return known;
  const index: ById = new Map(data.features.map(feature => [feature.id, feature]));
  indexes.set(data, index);
  return index;
}

const hasOwnIds = ({features}: FeatureCollection, byId: ById) => byId.size === features.length && !byId.has(undefined);

/**
 * What has changed between two sets of points, so that the engine need not read thousands again for a few.
 * Undefined when there is no telling, or when most has changed.
 */
export function diffMapData(old: FeatureCollection, next: FeatureCollection): GeoJSONSourceDiff | undefined {
  const [before, after] = [indexById(old), indexById(next)];
  if (!next.features.length || !hasOwnIds(old, before) || !hasOwnIds(next, after)) return undefined;
  const add = next.features.filter(feature => {
    const known = before.get(feature.id);
    return !known || !isEqualPoint(known, feature);
  });
  const remove = [...before.keys()].filter((id): id is string | number => !after.has(id));
  return add.length + remove.length < next.features.length / 2 ? {add, remove} : undefined;
}
