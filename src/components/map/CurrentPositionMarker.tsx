import type {SymbolLayerSpecification} from '@maplibre/maplibre-gl-style-spec';
import type {FeatureCollection} from 'geojson';
import {memo, useEffect, useMemo, useState} from 'react';
import {useSelector} from 'react-redux';

import {MapLayer} from '../../platform/map/MapLayer';
import {MapSource} from '../../platform/map/MapSource';
import {watchCompass} from '../../platform/watchCompass';
import {selectAvailablePositionData} from '../../rdx/position/selectors';

const POSITION_MARKER_COLOR = '#1f6feb';
/** The heading is rounded to this step, because smaller changes are just hand movements. */
const HEADING_STEP_DEGREES = 5;

const haloPaint = {'circle-radius': 20, 'circle-color': POSITION_MARKER_COLOR, 'circle-opacity': 0.18} as const;
const dotPaint = {
  'circle-radius': 8,
  'circle-color': POSITION_MARKER_COLOR,
  'circle-stroke-color': '#ffffff',
  'circle-stroke-width': 3,
} as const;
const arrowLayout: SymbolLayerSpecification['layout'] = {
  'text-field': '^',
  'text-font': ['Open Sans Bold'],
  'text-size': 28,
  'text-offset': [0, -0.42],
  'text-rotate': ['get', 'heading'],
  'text-rotation-alignment': 'map',
  'text-allow-overlap': true,
  'text-ignore-placement': true,
};
const arrowPaint = {'text-color': POSITION_MARKER_COLOR, 'text-halo-color': '#ffffff', 'text-halo-width': 1.5};

const roundHeading = (degrees: number) => (Math.round(degrees / HEADING_STEP_DEGREES) * HEADING_STEP_DEGREES) % 360;

function useCompassHeading() {
  const [heading, setHeading] = useState<number>();
  useEffect(() => watchCompass(degrees => setHeading(roundHeading(degrees))), []);
  return heading;
}

/** Shows the worker's position as a dot, with an arrow if the device knows its heading. */
export const CurrentPositionMarker = memo(function CurrentPositionMarker() {
  const position = useSelector(selectAvailablePositionData);
  const heading = useCompassHeading();
  const data = useMemo(
    (): FeatureCollection | null =>
      position && {
        type: 'FeatureCollection',
        features: [
          {
            type: 'Feature',
            properties: heading === undefined ? {} : {heading},
            geometry: {type: 'Point', coordinates: [position.lng, position.lat]},
          },
        ],
      },
    [position, heading],
  );
  if (!data) return null;
  return (
    <>
      <MapSource id="currentPositionMarker" data={data}>
        <MapLayer id="currentPositionHalo" type="circle" paint={haloPaint} />
        <MapLayer id="currentPositionDot" type="circle" paint={dotPaint} />
      </MapSource>
      {/* The map shows a source only after its fonts have loaded. The arrow is a letter, so it needs its own source.
          Otherwise, the dot would have to wait for the font as well. */}
      <MapSource id="currentPositionHeading" data={data}>
        <MapLayer
          id="currentPositionHeading"
          type="symbol"
          filter={['has', 'heading']}
          layout={arrowLayout}
          paint={arrowPaint}
          beforeId="currentPositionDot"
        />
      </MapSource>
    </>
  );
});
