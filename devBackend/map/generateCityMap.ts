import type {Feature, GeoJsonProperties, Geometry} from 'geojson';

import {type GeoPosition, SeededRandom} from '../seededRandom';

type PointInMeters = [x: number, y: number];

export const cityLayers = ['ground', 'water', 'green', 'streets', 'buildings', 'trees', 'names'] as const;
export type CityLayer = (typeof cityLayers)[number];
export type CityMapFeatures = Record<CityLayer, Feature[]>;

const METERS_PER_DEGREE = 111_320;
const STREET_SPACING_METERS = 135;
/** Every sixth street is a main street. Only main streets cross water and parks. */
const MAIN_STREET_INTERVAL = 6;
const CITY_RADIUS_METERS = 6_200;
const COUNTRYSIDE_RADIUS_METERS = 9_000;

const STREET_NAME_WORDS =
  `Alder Amber Anchor Apple Ash Barley Beacon Birch Bridge Brook Candle Castle Cedar Chapel Cherry Clay Clover
Copper Crane Dove Elm Falcon Fern Ferry Field Forge Fox Garden Glass Granary Harbour Hazel Heather Heron Hill Holly Honey
Iron Ivy Juniper Kiln Lantern Larch Lark Lilac Lime Linden Linen Maple Market Meadow Mill Mint Mirror Moss Museum Oak
Orchard Otter Park Pearl Pepper Pine Plum Poplar Potter Quarry Quince Raven Reed River Rope Rose Rowan Saddle Sage Salt
School Silver Sparrow Spring Station Stone Swan Thistle Thorn Tower Violet Walnut Water Weaver Wheat Willow Wind Wren`.split(
    /\s+/,
  );

/**
 * Generates a realistic map of a city: streets, blocks of houses, a river and parks. The same input always produces the
 * same map.
 */
export function generateCityMap(name: string, center: GeoPosition): CityMapFeatures {
  const random = new SeededRandom(`map of ${name}`);
  const drawing = Object.fromEntries(cityLayers.map(layer => [layer, [] as Feature[]])) as CityMapFeatures;
  const between = (min: number, max: number) => min + random.next() * (max - min);

  const metersPerLngDegree = METERS_PER_DEGREE * Math.cos((center.lat * Math.PI) / 180);
  const toLngLat = ([x, y]: PointInMeters): [number, number] => [
    Math.round((center.lng + x / metersPerLngDegree) * 1e6) / 1e6,
    Math.round((center.lat + y / METERS_PER_DEGREE) * 1e6) / 1e6,
  ];
  const add = (layer: CityLayer, geometry: Geometry, properties: GeoJsonProperties) =>
    drawing[layer].push({type: 'Feature', properties, geometry});
  const addPolygon = (layer: CityLayer, rings: PointInMeters[][], properties: GeoJsonProperties) =>
    add(layer, {type: 'Polygon', coordinates: rings.map(ring => [...ring, ring[0]!].map(toLngLat))}, properties);
  const addLine = (points: PointInMeters[], properties: GeoJsonProperties) =>
    add('streets', {type: 'LineString', coordinates: points.map(toLngLat)}, properties);

  // Distort the regular street grid with a few long waves. Otherwise, the city would look like a chessboard.
  const waves = Array.from({length: 6}, (_, index) => ({
    kx: between(-1, 1) / (480 + index * 190),
    ky: between(-1, 1) / (480 + index * 190),
    phase: between(0, 6.28),
    dx: between(-95, 95),
    dy: between(-95, 95),
  }));
  const tilt = between(-0.35, 0.35);
  const bend = ([x, y]: PointInMeters): PointInMeters => {
    let [bentX, bentY] = [x * Math.cos(tilt) - y * Math.sin(tilt), x * Math.sin(tilt) + y * Math.cos(tilt)];
    for (const {kx, ky, phase, dx, dy} of waves) {
      const wave = Math.sin(x * kx + y * ky + phase);
      bentX += dx * wave;
      bentY += dy * wave;
    }
    return [bentX, bentY];
  };

  const riverPhase = between(0, 6.28);
  const riverOffset = between(750, 950) * (random.next() < 0.5 ? -1 : 1);
  const riverAt = (x: number) =>
    riverOffset + 330 * Math.sin(x / 1_350 + riverPhase) + 130 * Math.sin(x / 520 + riverPhase * 2);
  const riverHalfWidth = (x: number) => 52 + 14 * Math.sin(x / 700);
  const isNearRiver = ([x, y]: PointInMeters, margin: number) => {
    // Where the river runs diagonally, its bank is closer than the vertical distance suggests. Use the slope to correct
    // the distance.
    const slope = (riverAt(x + 5) - riverAt(x - 5)) / 10;
    return Math.abs(y - riverAt(x)) / Math.hypot(1, slope) < riverHalfWidth(x) + margin;
  };

  const parks = Array.from({length: 17}, (_, index) => {
    const angle = between(0, 6.28);
    const distance = index === 0 ? 520 : between(900, CITY_RADIUS_METERS * 0.9);
    const radius = index === 0 ? 190 : between(150, 430);
    const lobes = Array.from({length: 3}, (_unused, lobe) => ({
      size: between(0.04, 0.13),
      phase: between(0, 6.28),
      count: lobe + 2,
    }));
    const middle: PointInMeters = [distance * Math.cos(angle), distance * Math.sin(angle)];
    const radiusAt = (direction: number) =>
      radius * lobes.reduce((sum, {size, phase, count}) => sum + size * Math.sin(count * direction + phase), 1);
    return {middle, radiusAt};
  });
  const isInPark = ([x, y]: PointInMeters, margin = 0) =>
    parks.some(({middle, radiusAt}) => {
      const [dx, dy] = [x - middle[0], y - middle[1]];
      return Math.hypot(dx, dy) < radiusAt(Math.atan2(dy, dx)) + margin;
    });
  const townEdge = ([x, y]: PointInMeters) =>
    CITY_RADIUS_METERS *
    (0.86 + 0.1 * Math.sin(3 * Math.atan2(y, x) + riverPhase) + 0.04 * Math.sin(7 * Math.atan2(y, x)));
  const isInTown = (point: PointInMeters) => Math.hypot(...point) < townEdge(point);

  const bank = (side: 1 | -1, margin: number): PointInMeters[] =>
    Array.from({length: 181}, (_, index) => {
      const x = -COUNTRYSIDE_RADIUS_METERS + index * 100;
      return [x, riverAt(x) + side * (riverHalfWidth(x) + margin)];
    });
  addPolygon('water', [[...bank(1, 0), ...bank(-1, 0).reverse()]], {});
  for (const side of [1, -1] as const) {
    const quay = bank(side, 30);
    for (let start = 0; start < quay.length - 1; start += 30) {
      const part = quay.slice(start, start + 31).filter(isInTown);
      if (part.length > 1) addLine(part, {kind: 'street', name: side > 0 ? 'North Quay' : 'South Quay'});
    }
  }

  for (const {middle, radiusAt} of parks) {
    const around = (scale: number) =>
      Array.from({length: 40}, (_, index): PointInMeters => {
        const direction = (index / 40) * 2 * Math.PI;
        return [
          middle[0] + scale * radiusAt(direction) * Math.cos(direction),
          middle[1] + scale * radiusAt(direction) * Math.sin(direction),
        ];
      });
    addPolygon('green', [around(1)], {kind: 'park'});
    const path = around(0.72);
    addLine([...path, path[0]!], {kind: 'path'});
    for (const [from, to] of [
      [2, 22],
      [12, 32],
    ] as const)
      addLine([around(1)[from]!, middle, around(1)[to]!], {kind: 'path'});
    if (random.next() < 0.4) addPolygon('water', [around(0.24)], {});
    for (let tree = 0; tree < radiusAt(0) * 0.9; tree++) {
      const direction = between(0, 6.28);
      const reach = radiusAt(direction) * Math.sqrt(between(0.09, 0.96));
      addTree([middle[0] + reach * Math.cos(direction), middle[1] + reach * Math.sin(direction)]);
    }
  }
  function addTree(point: PointInMeters) {
    if (!isNearRiver(point, 4)) {
      add(
        'trees',
        {type: 'Point', coordinates: toLngLat(point)},
        {size: random.integer(2, 5), tone: random.integer(0, 2)},
      );
    }
  }

  const reach = Math.ceil(COUNTRYSIDE_RADIUS_METERS / STREET_SPACING_METERS);
  const node = (column: number, row: number) => bend([column * STREET_SPACING_METERS, row * STREET_SPACING_METERS]);
  const names = new Map<string, string>();
  const nameOf = (axis: string, index: number) => {
    const key = `${axis}${index}`;
    if (!names.has(key)) {
      const suffix = index % MAIN_STREET_INTERVAL === 0 ? 'Avenue' : random.pick(['Street', 'Street', 'Lane', 'Road']);
      names.set(key, `${random.pick(STREET_NAME_WORDS)} ${suffix}`);
    }
    return names.get(key)!;
  };

  for (const axis of ['column', 'row'] as const) {
    for (let index = -reach; index <= reach; index++) {
      const isMain = index % MAIN_STREET_INTERVAL === 0;
      let line: PointInMeters[] = [];
      const finish = () => {
        if (line.length > 1) addLine(line, {kind: isMain ? 'main' : 'street', name: nameOf(axis, index)});
        line = [];
      };
      for (let step = -reach; step < reach; step++) {
        const [from, to] =
          axis === 'column' ? [node(index, step), node(index, step + 1)] : [node(step, index), node(step + 1, index)];
        const middle: PointInMeters = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2];
        const isOpen = isMain
          ? isInTown(from) || isInTown(to) || index % (MAIN_STREET_INTERVAL * 4) === 0
          : isInTown(from) &&
            isInTown(to) &&
            ![from, middle, to].some(point => isNearRiver(point, 30) || isInPark(point)) &&
            random.next() > 0.13;
        if (!isOpen) finish();
        else line.push(...(line.length ? [middle, to] : [from, middle, to]));
      }
      finish();
    }
  }

  for (let column = -reach; column < reach; column++) {
    for (let row = -reach; row < reach; row++) {
      const corners = [node(column, row), node(column + 1, row), node(column + 1, row + 1), node(column, row + 1)];
      drawBlock(corners as [PointInMeters, PointInMeters, PointInMeters, PointInMeters]);
    }
  }

  function drawBlock(corners: [PointInMeters, PointInMeters, PointInMeters, PointInMeters]) {
    /** Returns a point within the block. `u` and `v` range from 0 to 1. */
    const at = (u: number, v: number): PointInMeters => [
      (corners[0][0] * (1 - u) + corners[1][0] * u) * (1 - v) + (corners[3][0] * (1 - u) + corners[2][0] * u) * v,
      (corners[0][1] * (1 - u) + corners[1][1] * u) * (1 - v) + (corners[3][1] * (1 - u) + corners[2][1] * u) * v,
    ];
    const area = (u1: number, v1: number, u2: number, v2: number) => [at(u1, v1), at(u2, v1), at(u2, v2), at(u1, v2)];
    const middle = at(0.5, 0.5);
    const distanceFromCenter = Math.hypot(...middle);
    if (!isInTown(middle)) {
      if (random.next() < 0.9) addPolygon('ground', [corners], {kind: 'field', tone: random.integer(0, 4)});
      return;
    }
    addPolygon('ground', [area(0.05, 0.05, 0.95, 0.95)], {kind: 'block', tone: random.integer(0, 4)});
    if ([...corners, middle].some(point => isNearRiver(point, 34) || isInPark(point, 6))) return;

    const build = (rings: PointInMeters[][]) => addPolygon('buildings', rings, {tone: random.integer(0, 5)});
    const character = random.next() + (distanceFromCenter < 1_500 ? 0.45 : distanceFromCenter > 3_800 ? -0.35 : 0);
    if (character > 0.62) {
      // Old town: connected houses around a courtyard with a gateway.
      const depth = between(0.13, 0.2);
      const gate = between(0.35, 0.6);
      build([area(0.11, 0.11, gate, 0.11 + depth)]);
      build([area(gate + 0.05, 0.11, 0.89, 0.11 + depth)]);
      build([area(0.11, 0.89 - depth, 0.89, 0.89)]);
      build([area(0.11, 0.12 + depth, 0.11 + depth, 0.88 - depth)]);
      build([area(0.89 - depth, 0.12 + depth, 0.89, 0.88 - depth)]);
      if (random.next() < 0.5) build([area(0.4, 0.42, 0.6, 0.58)]);
      else addTree(at(between(0.4, 0.6), between(0.4, 0.6)));
    } else if (character > 0.28) {
      // Rows of long apartment buildings with lawns between them.
      const rows = random.integer(2, 3);
      for (let index = 0; index < rows; index++) {
        const top = 0.12 + (index * 0.78) / rows;
        build([area(0.12 + between(0, 0.1), top, 0.88 - between(0, 0.22), top + 0.78 / rows - between(0.1, 0.16))]);
        addTree(at(between(0.15, 0.85), top + 0.78 / rows - 0.05));
      }
    } else {
      for (const u of [0.13, 0.4, 0.67]) {
        for (const v of [0.13, 0.57]) {
          if (random.next() < 0.14) continue;
          const [left, top] = [u + between(0, 0.05), v + between(0, 0.08)];
          build([area(left, top, left + between(0.11, 0.16), top + between(0.13, 0.19))]);
          if (random.next() < 0.7) addTree(at(left + 0.2, top + 0.25));
        }
      }
    }
  }

  add('names', {type: 'Point', coordinates: toLngLat([0, 0])}, {kind: 'city', name});
  const quarters = [
    'Old Town',
    'Harbourside',
    'Northfield',
    'Mill Quarter',
    'Eastgate',
    'Hillcrest',
    'Southbank',
    'Westwood',
  ];
  quarters.forEach((quarter, index) => {
    const angle = (index / quarters.length) * 2 * Math.PI + tilt;
    const distance = index === 0 ? 250 : between(1_900, 3_400);
    add(
      'names',
      {type: 'Point', coordinates: toLngLat([distance * Math.cos(angle), distance * Math.sin(angle)])},
      {kind: 'quarter', name: quarter},
    );
  });
  return drawing;
}
