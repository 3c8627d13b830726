import {existsSync, readFileSync} from 'node:fs';
import path from 'node:path';

import type {Feature, Page} from '../feature';
import {createCityTiles} from '../map/cityTiles';
import {getMapStyle} from '../map/mapStyles';
import {cityList} from './cities';

const ASSETS = path.join(__dirname, '../map/assets');
const types: Record<string, string> = {json: 'application/json', png: 'image/png', pbf: 'application/x-protobuf'};

const readTile = createCityTiles(cityList);

function readAsset(name: string): Buffer | undefined {
  const file = path.join(ASSETS, path.normalize(`/${name}`));
  return existsSync(file) ? readFileSync(file) : undefined;
}

function findContent(address: string, origin: string): string | Buffer | undefined {
  const style = /^styles\/([\w-]+)\.json$/.exec(address);
  if (style) {
    const found = getMapStyle(style[1]!, origin);
    return found && JSON.stringify(found);
  }
  const tile = /^tiles\/(\d+)\/(\d+)\/(\d+)\.pbf$/.exec(address);
  if (tile) return readTile(Number(tile[1]), Number(tile[2]), Number(tile[3]));
  return readAsset(address);
}

/** The map's styles, with the tiles, pictures and letters they name. */
export const map: Feature = {
  pages: {
    '/__map/': (address, _state, origin): Page | undefined => {
      const content = findContent(address, origin);
      return content === undefined ? undefined : {type: types[path.extname(address).slice(1)] ?? 'text/plain', content};
    },
  },
};
