import type {StyleSpecification} from '@maplibre/maplibre-gl-style-spec';
import Pbf from 'pbf';

import {RentalCityAreaType} from '../../src/gen/didodoVazaz/enums/RentalCityAreaType';
import {VehicleTaskType} from '../../src/gen/didodoVazaz/enums/VehicleTaskType';
import type {DevState} from '../devState';
import {BACKEND_ORIGIN} from '../origin';
import {map} from './map';

const getMapFile = (url: string) => {
  expect(url).toMatch(`${BACKEND_ORIGIN}/__map/`);
  return map.pages!['/__map/']!(decodeURI(url).slice(`${BACKEND_ORIGIN}/__map/`.length), {} as DevState);
};
const readMapStyle = (styleName: string) =>
  JSON.parse(String(getMapFile(`${BACKEND_ORIGIN}/__map/styles/${styleName}.json`)!.content)) as StyleSpecification;

const vehicleImageNames = ['scooter', 'ebike', 'lostscooter', 'lostebike'].flatMap(type =>
  ['small', 'medium', 'large']
    .filter(size => size !== 'small' || !type.startsWith('lost'))
    .flatMap(size => ['low', 'normal', 'high', 'critical'].map(priority => `vehicle-${type}-${size}-${priority}`)),
);

const spotImageNames = ['scooter', 'ebike'].flatMap(kind => {
  const states = ['critical', 'booked', 'high', 'medium', 'low'];
  const withCounter = ['critical', 'high', 'medium', 'low'].map(state => `${state}-counter`);
  return [
    ...['small', 'medium'].flatMap(size => states.map(state => `${size}-${state}`)),
    ...['booked', 'high-normal', 'medium-normal', 'low-normal', ...withCounter].map(state => `large-${state}`),
  ].map(name => `deployment-spot-${kind}-${name}`);
});

describe.each(['flat', 'dark-flat', 'satellite'])('the map style %s', styleName => {
  it.each(['', '@2x'])('sprite%s contains every image that the app uses', resolution => {
    const {sprite} = readMapStyle(styleName);
    const pictures = JSON.parse(String(getMapFile(`${String(sprite)}${resolution}.json`)!.content)) as object;
    expect(Object.keys(pictures).sort()).toEqual(
      [
        ...vehicleImageNames,
        ...spotImageNames,
        ...Object.values(VehicleTaskType).map(type => `task-${type}`),
        ...Object.values(RentalCityAreaType).map(type => `city-areas-icon-${type}`),
        'marker-scooter-cluster-md',
        'marker-ride-finish',
        'marker-ride-scan',
        'task-location',
        'deploy-location',
        'charger_location',
        'charger_location_small',
      ].sort(),
    );
    expect(getMapFile(`${String(sprite)}${resolution}.png`)).toMatchObject({type: 'image/png'});
  });

  it('has glyphs for Latin and Cyrillic names', () => {
    const letters = 'AZaz09 ÀÿĀžșțАЯаяЇїґ–’“„…№';
    for (const letter of letters) {
      const start = letter.codePointAt(0)! & ~255;
      const url = readMapStyle(styleName)
        .glyphs!.replace('{fontstack}', 'Open Sans Bold')
        .replace('{range}', `${start}-${start + 255}`);
      expect(readGlyphCodes(getMapFile(url)!.content as Buffer)).toContain(letter.codePointAt(0));
    }
  });

  it('shows streets and buildings where the vehicles are', () => {
    const source = readMapStyle(styleName).sources.city as {tiles: string[]};
    const url = source.tiles[0]!.replace('{z}', '14').replace('{x}', '9342').replace('{y}', '5206');
    expect(readNonEmptyLayerNames(getMapFile(url)!.content as Buffer)).toEqual(
      expect.arrayContaining(['streets', 'buildings', 'ground']),
    );
  });
});

it('serves no files from outside its folder', () => {
  expect(getMapFile(`${BACKEND_ORIGIN}/__map/../mapStyles.ts`)).toBeUndefined();
  expect(getMapFile(`${BACKEND_ORIGIN}/__map/styles/constructor.json`)).toBeUndefined();
});

/** Returns the names of the tile's layers that contain any features. */
function readNonEmptyLayerNames(file: Buffer): string[] {
  const names = new Set<string>();
  new Pbf(file).readFields((field, _, pbf) => {
    if (field !== 3) return;
    const read = (part: number, layer: {name: string}) => {
      if (part === 1) layer.name = pbf.readString();
      if (part === 2) names.add(layer.name);
    };
    pbf.readMessage(read, {name: ''});
  }, {});
  return [...names];
}

function readGlyphCodes(file: Buffer): number[] {
  const codes: number[] = [];
  new Pbf(file).readFields((stacks, _, pbf) => {
    if (stacks === 1)
      pbf.readMessage((field, _stack, stack) => {
        if (field === 3) stack.readMessage((part, _glyph, glyph) => part === 1 && codes.push(glyph.readVarint()), {});
      }, {});
  }, {});
  return codes;
}
