import type {ExpressionSpecification, SymbolLayerSpecification} from '@maplibre/maplibre-gl-style-spec';

import {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {Colors} from '../../../uikit/colors/Colors';
import {zoomBorderConfiguration} from './zoomLevels';

type SymbolStyle = Required<Pick<SymbolLayerSpecification, 'layout' | 'paint'>>;

/** Defaults to 1. The map engine does the same, but logs a warning for each marker without an opacity. */
const opacity: ExpressionSpecification = ['coalesce', ['get', 'opacity'], 1];

const markerLayerStyle: SymbolStyle = {
  layout: {
    'icon-image': ['get', 'icon'],
    'icon-anchor': 'bottom',
    'icon-allow-overlap': true,
    'text-allow-overlap': true,
    'icon-size': 1,
    'symbol-sort-key': ['get', 'sortKey'],
  },
  paint: {'icon-opacity': opacity},
};

const stepByPointCount = (
  below10: number,
  from10: number,
  from100: number,
  from500: number,
): ExpressionSpecification => ['step', ['get', 'point_count'], below10, 10, from10, 100, from100, 500, from500];

const clusterCount: SymbolStyle = {
  layout: {
    'icon-image': 'marker-scooter-cluster-md',
    'icon-allow-overlap': true,
    'icon-size': stepByPointCount(0.5, 0.7, 0.8, 1),
    'icon-offset': [0, 2],
    'text-field': ['to-string', ['get', 'point_count']],
    'text-font': ['Open Sans Bold'],
    'text-size': stepByPointCount(10, 11, 12, 14),
    'text-allow-overlap': true,
    'text-pitch-alignment': 'map',
  },
  paint: {'text-color': Colors.neutral900},
};

/** Makes the small pins easier to press, even with gloves on. */
export const PIN_HIT_SLOP = 8;

export const style = {markerLayerStyle, clusterCount};

const {LOW, NORMAL, HIGH, CRITICAL} = VehicleTaskPriority;

/**
 * Reads the priority from the sort key, which contains it multiplied by 1000. Unknown priorities count as the closest
 * known one.
 */
const priorityFromSortKey: ExpressionSpecification = [
  'step',
  ['get', 'sortKey'],
  LOW,
  1000,
  NORMAL,
  2000,
  HIGH,
  3000,
  CRITICAL,
];

/**
 * Creates one layer per priority, from lowest to highest, because sort keys are too slow for thousands of pins: the map
 * engine draws the symbols of each key value separately. Without a sort key, it draws a whole layer at once and still
 * puts the southern symbols on top.
 */
export const createLayerPerPriority = (id: string, layout: SymbolStyle['layout'], visible: ExpressionSpecification) =>
  [LOW, NORMAL, HIGH, CRITICAL].map(priority => ({
    id: `${id}${priority}`,
    layout,
    paint: markerLayerStyle.paint,
    filter: ['all', ['==', priorityFromSortKey, priority], visible] as ExpressionSpecification,
  }));

const {'symbol-sort-key': _sortKey, ...unsortedLayout} = markerLayerStyle.layout;
const pinLayout: SymbolStyle['layout'] = {
  ...unsortedLayout,
  'icon-image': ['step', ['zoom'], ['get', 'farIcon'], zoomBorderConfiguration, ['get', 'icon']],
};

// Task icons are placed on a circle around the pin. Its center is slightly above the pin's tip.
const TASK_ICON_CIRCLE_RADIUS = 25;
const TASK_ICON_CIRCLE_CENTER_Y = -5;

/**
 * Returns the offset between a task icon and the pin's tip. Place 0 is at the top left, and the others follow clockwise.
 */
export function getTaskIconOffset(place: number): [x: number, y: number] {
  // 0° is at the bottom of the circle, 90° at the right and 180° at the top.
  const degrees = 225 - place * 45;
  const angle = (degrees * Math.PI) / 180;
  return [
    TASK_ICON_CIRCLE_RADIUS * Math.sin(angle),
    TASK_ICON_CIRCLE_RADIUS * Math.cos(angle) + TASK_ICON_CIRCLE_CENTER_Y,
  ];
}

const TASK_ICON_SLOTS = [0, 1, 2, 3];
const taskIconLayout: SymbolStyle['layout'] = {
  ...unsortedLayout,
  'icon-offset': [
    'match',
    ['get', 'place'],
    ...TASK_ICON_SLOTS.flatMap(place => [String(place), ['literal', getTaskIconOffset(place)]]),
    ['literal', [0, 0]],
  ] as unknown as ExpressionSpecification,
};
/** Only shows a vehicle's first four tasks, because there is no room for more. */
export const taskIconSlotFilter: ExpressionSpecification = [
  'in',
  ['get', 'place'],
  ['literal', TASK_ICON_SLOTS.map(String)],
];

export const vehicleLayerLayouts = {pin: pinLayout, task: taskIconLayout};
