import type {ExpressionSpecification, LayerSpecification, StyleSpecification} from '@maplibre/maplibre-gl-style-spec';

import {BACKEND_ORIGIN} from '../origin';
import {maxTileZoom} from './cityTiles';
import type {CityLayer} from './generateCityMap';

const createValueByKindExpression = (
  kinds: Record<string, string | number>,
  other: string | number,
): ExpressionSpecification =>
  ['match', ['get', 'kind'], ...Object.entries(kinds).flat(), other] as unknown as ExpressionSpecification;
const createColorByToneExpression = (colors: string[]): ExpressionSpecification =>
  [
    'match',
    ['get', 'tone'],
    ...colors.flatMap((color, tone) => [tone, color]),
    colors[0],
  ] as unknown as ExpressionSpecification;
/** Returns a line width that grows with the zoom level, so lines stay in proportion to the map. */
const createZoomScaledWidthExpression = (
  at12: number | ExpressionSpecification,
  at18: number | ExpressionSpecification,
): ExpressionSpecification => ['interpolate', ['exponential', 1.7], ['zoom'], 12, at12, 18, at18];

type CityLayerOptions = LayerSpecification extends infer L
  ? L extends {source: string}
    ? Omit<L, 'source' | 'source-layer'>
    : never
  : never;
const createCityLayer = (layer: CityLayer, rest: CityLayerOptions) =>
  ({...rest, source: 'city', 'source-layer': layer}) as LayerSpecification;

const streetWidthExpression = createZoomScaledWidthExpression(
  createValueByKindExpression({main: 2.2, street: 0.7}, 0.3),
  createValueByKindExpression({main: 30, street: 18}, 4),
);
const streetEdgeWidthExpression = createZoomScaledWidthExpression(
  createValueByKindExpression({main: 3.2, street: 1.2}, 0.3),
  createValueByKindExpression({main: 34, street: 21}, 4),
);
const roundLineLayout = {'line-join': 'round', 'line-cap': 'round'} as const;

function createLabelLayers(colors: {text: string; halo: string; street: string}): LayerSpecification[] {
  const font = ['Open Sans Bold'];
  return [
    createCityLayer('streets', {
      id: 'street-names',
      type: 'symbol',
      minzoom: 14.5,
      filter: ['has', 'name'],
      layout: {
        'symbol-placement': 'line',
        'symbol-spacing': 380,
        'text-field': ['get', 'name'],
        'text-font': font,
        'text-size': ['interpolate', ['linear'], ['zoom'], 15, 10, 18, 13],
        'text-padding': 12,
      },
      paint: {'text-color': colors.street, 'text-halo-color': colors.halo, 'text-halo-width': 1.5},
    }),
    createCityLayer('names', {
      id: 'place-names',
      type: 'symbol',
      maxzoom: 14.5,
      filter: [
        'case',
        ['==', ['get', 'kind'], 'city'],
        ['<', ['zoom'], 12],
        ['>=', ['zoom'], 12],
      ] as ExpressionSpecification,
      layout: {
        'text-field': ['get', 'name'],
        'text-font': font,
        'text-size': createValueByKindExpression({city: 18}, 13),
        'text-letter-spacing': 0.04,
      },
      paint: {'text-color': colors.text, 'text-halo-color': colors.halo, 'text-halo-width': 1.8},
    }),
  ];
}

interface FlatMapColors {
  land: string;
  block: string;
  water: string;
  green: string;
  building: string;
  buildingEdge: string;
  main: string;
  street: string;
  path: string;
  edge: string;
  labelColors: Parameters<typeof createLabelLayers>[0];
}

/** Use muted colors, so the app's markers stand out from the map. */
const createFlatLayers = (colors: FlatMapColors): LayerSpecification[] => [
  {id: 'land', type: 'background', paint: {'background-color': colors.land}},
  createCityLayer('ground', {
    id: 'blocks',
    type: 'fill',
    filter: ['==', ['get', 'kind'], 'block'],
    paint: {'fill-color': colors.block},
  }),
  createCityLayer('green', {id: 'green', type: 'fill', paint: {'fill-color': colors.green}}),
  createCityLayer('water', {id: 'water', type: 'fill', paint: {'fill-color': colors.water}}),
  createCityLayer('buildings', {
    id: 'buildings',
    type: 'fill',
    paint: {
      'fill-color': colors.building,
      'fill-outline-color': colors.buildingEdge,
      'fill-opacity': ['interpolate', ['linear'], ['zoom'], 14, 0, 15, 1],
    },
  }),
  createCityLayer('streets', {
    id: 'street-edges',
    type: 'line',
    minzoom: 12,
    filter: ['!=', ['get', 'kind'], 'path'],
    layout: roundLineLayout,
    paint: {'line-color': colors.edge, 'line-width': streetEdgeWidthExpression},
  }),
  createCityLayer('streets', {
    id: 'streets',
    type: 'line',
    layout: {...roundLineLayout, 'line-sort-key': createValueByKindExpression({main: 2, street: 1}, 0)},
    paint: {
      'line-color': createValueByKindExpression({main: colors.main, street: colors.street}, colors.path),
      'line-width': streetWidthExpression,
    },
  }),
  ...createLabelLayers(colors.labelColors),
];

const lightFlatLayers = createFlatLayers({
  land: '#eef0ec',
  block: '#f4f4f0',
  water: '#a9d4ea',
  green: '#cfe6c3',
  building: '#e3e2dc',
  buildingEdge: '#d3d2ca',
  main: '#ffe3a0',
  street: '#ffffff',
  path: '#b7d3a9',
  edge: '#d9d9d2',
  labelColors: {text: '#3f4a54', halo: '#ffffff', street: '#6b747c'},
});

const darkFlatLayers = createFlatLayers({
  land: '#171b21',
  block: '#1c2128',
  water: '#0f3347',
  green: '#1c3326',
  building: '#282e37',
  buildingEdge: '#323945',
  main: '#6b6146',
  street: '#434c59',
  path: '#2d4a38',
  edge: '#12151a',
  labelColors: {text: '#c9d1da', halo: '#14181e', street: '#98a3af'},
});

/** Imitates a satellite image of the city: roofs, shadows, treetops and fields. */
const satelliteLayers: LayerSpecification[] = [
  {id: 'land', type: 'background', paint: {'background-color': '#4c5a3a'}},
  createCityLayer('ground', {
    id: 'fields',
    type: 'fill',
    filter: ['==', ['get', 'kind'], 'field'],
    paint: {'fill-color': createColorByToneExpression(['#55653b', '#6a7244', '#7d7a4e', '#46583a', '#5f6b3a'])},
  }),
  createCityLayer('ground', {
    id: 'yards',
    type: 'fill',
    filter: ['==', ['get', 'kind'], 'block'],
    paint: {'fill-color': createColorByToneExpression(['#62694f', '#6f7060', '#5b654a', '#777468', '#676c55'])},
  }),
  createCityLayer('green', {id: 'green', type: 'fill', paint: {'fill-color': '#3f5a31'}}),
  createCityLayer('water', {id: 'water', type: 'fill', paint: {'fill-color': '#20404a'}}),
  createCityLayer('water', {
    id: 'shore',
    type: 'line',
    paint: {'line-color': '#7d7d66', 'line-width': createZoomScaledWidthExpression(0.5, 5)},
  }),
  createCityLayer('streets', {
    id: 'streets',
    type: 'line',
    layout: roundLineLayout,
    paint: {
      'line-color': createValueByKindExpression({main: '#7f8079', street: '#6f716b'}, '#8f8a6c'),
      'line-width': streetWidthExpression,
    },
  }),
  createCityLayer('streets', {
    id: 'lanes',
    type: 'line',
    minzoom: 16,
    filter: ['==', ['get', 'kind'], 'main'],
    paint: {'line-color': '#d8d8ce', 'line-width': createZoomScaledWidthExpression(0.1, 1.2), 'line-dasharray': [6, 8]},
  }),
  createCityLayer('buildings', {
    id: 'shadows',
    type: 'fill',
    paint: {
      'fill-color': '#1d2419',
      'fill-opacity': 0.55,
      'fill-translate': [
        'interpolate',
        ['exponential', 2],
        ['zoom'],
        14,
        ['literal', [0.6, 0.6]],
        18,
        ['literal', [9, 8]],
      ],
    },
  }),
  createCityLayer('buildings', {
    id: 'roofs',
    type: 'fill',
    paint: {
      'fill-color': createColorByToneExpression(['#a2674c', '#8d5a45', '#b0aca1', '#8b8a85', '#9c7a5c', '#c4c0b4']),
    },
  }),
  createCityLayer('trees', {
    id: 'tree-shadows',
    type: 'circle',
    paint: {
      'circle-color': '#1d2816',
      'circle-opacity': 0.5,
      'circle-radius': [
        'interpolate',
        ['exponential', 2],
        ['zoom'],
        15,
        ['*', 0.45, ['get', 'size']],
        19,
        ['*', 7.2, ['get', 'size']],
      ],
      'circle-translate': [2, 2],
    },
  }),
  createCityLayer('trees', {
    id: 'trees',
    type: 'circle',
    paint: {
      'circle-color': createColorByToneExpression(['#3c5a2c', '#4a6934', '#34502a']),
      'circle-radius': [
        'interpolate',
        ['exponential', 2],
        ['zoom'],
        15,
        ['*', 0.4, ['get', 'size']],
        19,
        ['*', 6.4, ['get', 'size']],
      ],
    },
  }),
  ...createLabelLayers({text: '#ffffff', halo: '#1b2117', street: '#f4f4ea'}),
];

const layersByStyle = {flat: lightFlatLayers, 'dark-flat': darkFlatLayers, satellite: satelliteLayers};

export function getMapStyle(styleName: string): StyleSpecification | undefined {
  if (!Object.hasOwn(layersByStyle, styleName)) return undefined;
  const base = `${BACKEND_ORIGIN}/__map`;
  return {
    version: 8,
    name: styleName,
    sprite: `${base}/sprite`,
    glyphs: `${base}/glyphs/{fontstack}/{range}.pbf`,
    sources: {city: {type: 'vector', tiles: [`${base}/tiles/{z}/{x}/{y}.pbf`], minzoom: 8, maxzoom: maxTileZoom}},
    layers: layersByStyle[styleName as keyof typeof layersByStyle],
  };
}
