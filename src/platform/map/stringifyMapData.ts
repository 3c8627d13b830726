import type {Feature} from 'geojson';

import type {MapSourceProps} from './map.types';

const HEX_RGBA_COLOR_PATTERN = /^#([\da-f]{2})([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i;

/** Caches each feature's JSON, because most features don't change between polls. */
const featureJsonCache = new WeakMap<Feature, string>();

function stringifyFeature(feature: Feature): string {
  const known = featureJsonCache.get(feature);
  if (known !== undefined) return known;
  const text = JSON.stringify(feature, (_key, value: unknown) => {
    const digits = typeof value === 'string' && value.length === 9 ? HEX_RGBA_COLOR_PATTERN.exec(value) : null;
    if (!digits) return value;
    const [red, green, blue, alpha] = digits.slice(1).map(pair => parseInt(pair, 16));
    return `rgba(${red},${green},${blue},${Math.round((alpha! / 255) * 1000) / 1000})`;
  });
  featureJsonCache.set(feature, text);
  return text;
}

/** Serializes map data for Android's map engine, which doesn't support 8-digit hex colors. */
export const stringifyMapData = ({type, features}: MapSourceProps['data']): string =>
  `{"type":"${type}","features":[${features.map(stringifyFeature).join(',')}]}`;
