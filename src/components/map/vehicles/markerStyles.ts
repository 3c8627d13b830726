import type {ExpressionSpecification, SymbolLayerSpecification} from '@maplibre/maplibre-gl-style-spec';

import {Colors} from '../../../uikit/colors/Colors';

type SymbolStyle = Required<Pick<SymbolLayerSpecification, 'layout' | 'paint'>>;

/** An expression without the property would draw nothing at all. */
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

const byPointCount = (below10: number, from10: number, from100: number, from500: number): ExpressionSpecification => [
  'step',
  ['get', 'point_count'],
  below10,
  10,
  from10,
  100,
  from100,
  500,
  from500,
];

const clusterCount: SymbolStyle = {
  layout: {
    'icon-image': 'marker-scooter-cluster-md',
    'icon-allow-overlap': true,
    'icon-size': byPointCount(0.5, 0.7, 0.8, 1),
    'icon-offset': [0, 2],
    'text-field': ['to-string', ['get', 'point_count']],
    'text-font': ['Open Sans Bold'],
    'text-size': byPointCount(10, 11, 12, 14),
    'text-allow-overlap': true,
    'text-pitch-alignment': 'map',
  },
  paint: {'text-color': Colors.neutral900},
};

/** Pins are small, and fingers wear gloves. */
export const PIN_HIT_SLOP = 8;

export const style = {markerLayerStyle, clusterCount};

/** Places run clockwise around the pin, from its upper left. */
export function getBaseMarkerTaskLayerStyle(place: number): SymbolStyle {
  const angle = ((225 - place * 45) * Math.PI) / 180;
  return {
    layout: {
      ...markerLayerStyle.layout,
      'icon-offset': [25 * Math.sin(angle), 25 * Math.cos(angle) - 5],
    },
    paint: markerLayerStyle.paint,
  };
}
