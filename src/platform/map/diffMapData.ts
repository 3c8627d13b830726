import type {Feature, FeatureCollection} from 'geojson';
import type {GeoJSONSourceDiff} from 'maplibre-gl';

const areListsEqual = (a: readonly unknown[], b: readonly unknown[]) =>
  a.length === b.length && a.every((value, index) => value === b[index]);

function arePointFeaturesEqual(a: Feature, b: Feature): boolean {
  if (a === b) return true;
  if (a.geometry.type !== 'Point' || b.geometry.type !== 'Point') return false;
  const [from, to] = [a.properties ?? {}, b.properties ?? {}];
  const names = Object.keys(from);
  return (
    areListsEqual(a.geometry.coordinates, b.geometry.coordinates) &&
    names.length === Object.keys(to).length &&
    names.every(name => from[name] === to[name])
  );
}

type FeaturesById = Map<Feature['id'], Feature>;

/** Cached, because each data set is compared twice: first with the previous data, later with the next. */
const featuresByIdCache = new WeakMap<FeatureCollection, FeaturesById>();

function getFeaturesById(data: FeatureCollection): FeaturesById {
  const known = featuresByIdCache.get(data);
  if (known) return known;
  const index: FeaturesById = new Map(data.features.map(feature => [feature.id, feature]));
  featuresByIdCache.set(data, index);
  return index;
}

const hasUniqueIds = ({features}: FeatureCollection, byId: FeaturesById) =>
  byId.size === features.length && !byId.has(undefined);

/**
 * Returns the differences between two sets of points, so that the engine doesn't have to process thousands of points
 * when only a few have changed. Returns undefined if all points should be replaced instead, for example because most of
 * them have changed.
 */
export function diffMapData(old: FeatureCollection, next: FeatureCollection): GeoJSONSourceDiff | undefined {
  const [before, after] = [getFeaturesById(old), getFeaturesById(next)];
  if (!next.features.length || !hasUniqueIds(old, before) || !hasUniqueIds(next, after)) return undefined;
  const add = next.features.filter(feature => {
    const known = before.get(feature.id);
    return !known || !arePointFeaturesEqual(known, feature);
  });
  const remove = [...before.keys()].filter((id): id is string | number => !after.has(id));
  return add.length + remove.length < next.features.length / 2 ? {add, remove} : undefined;
}
