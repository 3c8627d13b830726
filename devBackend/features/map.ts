import {existsSync, readFileSync} from 'node:fs';
import path from 'node:path';

import {cities} from '../cities';
import type {BackendFeature, HttpResponse} from '../feature';
import {createTileGenerator} from '../map/cityTiles';
import {getMapStyle} from '../map/mapStyles';

const MAP_ASSETS_FOLDER = path.join(__dirname, '../map/assets');
const contentTypeByExtension: Record<string, string> = {
  json: 'application/json',
  png: 'image/png',
  pbf: 'application/x-protobuf',
};

const generateTile = createTileGenerator(cities);

function readMapAsset(name: string): Buffer | undefined {
  const file = path.join(MAP_ASSETS_FOLDER, path.normalize(`/${name}`));
  return existsSync(file) ? readFileSync(file) : undefined;
}

function findMapContent(address: string): string | Buffer | undefined {
  const style = /^styles\/([\w-]+)\.json$/.exec(address);
  if (style) {
    const found = getMapStyle(style[1]!);
    return found && JSON.stringify(found);
  }
  const tile = /^tiles\/(\d+)\/(\d+)\/(\d+)\.pbf$/.exec(address);
  if (tile) return generateTile(Number(tile[1]), Number(tile[2]), Number(tile[3]));
  return readMapAsset(address);
}

/** Serves the map styles, and the tiles, images and glyphs that the styles use. */
export const map: BackendFeature = {
  pages: {
    '/__map/': (address): HttpResponse | undefined => {
      const content = findMapContent(address);
      return content === undefined
        ? undefined
        : {type: contentTypeByExtension[path.extname(address).slice(1)] ?? 'text/plain', content};
    },
  },
};
