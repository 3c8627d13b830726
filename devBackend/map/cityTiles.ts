import geojsonvt, {type Options} from 'geojson-vt';
import {fromGeojsonVt} from 'vt-pbf';

import {cityLayers, type CityDrawing, type CityLayer} from './drawCity';

/** Details stay out of the tiles in which nobody could see them. */
const firstZoom: Record<CityLayer, number> = {ground: 12, water: 8, green: 10, streets: 9, buildings: 14, trees: 15, names: 8};

export const deepestZoom = 15;

export type TileReader = (z: number, x: number, y: number) => Buffer;

/** Cuts the drawn towns into vector tiles, each one when it is first asked for. */
export function createCityTiles(drawings: CityDrawing[]): TileReader {
  const options: Options = {maxZoom: deepestZoom, indexMaxZoom: 0, tolerance: 2, buffer: 96};
  const layers = cityLayers.map(layer => {
    const features = drawings.flatMap(drawing => drawing[layer]);
    return {layer, tiles: geojsonvt({type: 'FeatureCollection', features}, options)};
  });
  const cut = new Map<string, Buffer>();
  return (z, x, y) => {
    const key = `${z}/${x}/${y}`;
    if (!cut.has(key)) {
      const parts = layers.flatMap(({layer, tiles}) => {
        const tile = z >= firstZoom[layer] ? tiles.getTile(z, x, y) : null;
        return tile ? [[layer, tile]] : [];
      });
      cut.set(key, parts.length ? Buffer.from(fromGeojsonVt(Object.fromEntries(parts), {version: 2})) : Buffer.alloc(0));
    }
    return cut.get(key)!;
  };
}
