import geojsonvt, {type Feature, type Options} from 'geojson-vt';
import {fromGeojsonVt} from 'vt-pbf';

import type {City} from '../cities';
import {type CityLayer, cityLayers, type CityMapFeatures, generateCityMap} from './generateCityMap';

/**
 * Lowest zoom level at which each layer is included in the tiles. At lower zoom levels, its details would be too small
 * to see.
 */
const minZoomByLayer: Record<CityLayer, number> = {
  ground: 12,
  water: 8,
  green: 10,
  streets: 9,
  buildings: 14,
  trees: 15,
  names: 8,
};

export const maxTileZoom = 15;

const tilingOptions: Options = {maxZoom: maxTileZoom, indexMaxZoom: 0, tolerance: 2, buffer: 96};
/**
 * Radius of a city with its countryside, in degrees of longitude. It is also used for the latitude, where a smaller
 * value would be enough.
 */
const CITY_RADIUS_DEGREES = 0.16;

/** Vector tiles for one city. The city's map is generated when the first tile is requested. */
class CityTiles {
  private drawing?: CityMapFeatures;
  private readonly layers = new Map<CityLayer, ReturnType<typeof geojsonvt>>();

  constructor(private readonly city: City) {}

  overlapsTile(z: number, x: number, y: number): boolean {
    const {lat, lng} = this.city.center;
    const tiles = 2 ** z;
    const column = (degrees: number) => ((degrees + 180) / 360) * tiles;
    const row = (degrees: number) => (0.5 - Math.asinh(Math.tan((degrees * Math.PI) / 180)) / (2 * Math.PI)) * tiles;
    return (
      column(lng - CITY_RADIUS_DEGREES) < x + 1 &&
      column(lng + CITY_RADIUS_DEGREES) > x &&
      row(lat + CITY_RADIUS_DEGREES) < y + 1 &&
      row(lat - CITY_RADIUS_DEGREES) > y
    );
  }

  getFeatures(layer: CityLayer, z: number, x: number, y: number): Feature[] {
    if (!this.layers.has(layer)) {
      this.drawing ??= generateCityMap(this.city.name, this.city.center);
      this.layers.set(layer, geojsonvt({type: 'FeatureCollection', features: this.drawing[layer]}, tilingOptions));
    }
    return this.layers.get(layer)!.getTile(z, x, y)?.features ?? [];
  }
}

export type TileGenerator = (z: number, x: number, y: number) => Buffer;

export function createTileGenerator(cities: City[]): TileGenerator {
  const towns = cities.map(city => new CityTiles(city));
  const cut = new Map<string, Buffer>();
  return (z, x, y) => {
    const key = `${z}/${x}/${y}`;
    if (!cut.has(key)) {
      const near = towns.filter(town => town.overlapsTile(z, x, y));
      const parts = cityLayers.flatMap(layer => {
        const features = z < minZoomByLayer[layer] ? [] : near.flatMap(town => town.getFeatures(layer, z, x, y));
        return features.length ? [[layer, {features}]] : [];
      });
      cut.set(
        key,
        parts.length ? Buffer.from(fromGeojsonVt(Object.fromEntries(parts), {version: 2})) : Buffer.alloc(0),
      );
    }
    return cut.get(key)!;
  };
}
