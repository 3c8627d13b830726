import type {ExpressionSpecification, SymbolLayerSpecification} from '@maplibre/maplibre-gl-style-spec';
import type {Feature, Point} from 'geojson';
import {memo, useCallback} from 'react';

import type {DeploymentSpot} from '../../../gen/didodoVazaz/records/DeploymentSpot';
import type {LngLat} from '../../../platform/map/map.types';
import {MapLayer} from '../../../platform/map/MapLayer';
import {MapSource} from '../../../platform/map/MapSource';
import {Colors} from '../../../uikit';
import {useLatestRef} from '../../../utils/hooks/useLatestRef';
import {OrderLayerIndex} from '../OrderLayerIndex';
import {PressTargetLayer} from '../PressTargetLayer';
import {PIN_HIT_SLOP, style} from '../vehicles/markerStyles';
import {counterOffsetByTextSize} from './spotShapes';
import {useSpotsShape} from './useSpotsShape';

export const spotMarkerClusterRadius = 50;
/** Above this zoom level, spots are no longer clustered. */
export const spotMarkerClusterMaxZoomLevel = 10;

const clusterFilter: ExpressionSpecification = ['has', 'point_count'];
const singleSpotFilter: ExpressionSpecification = ['!', clusterFilter];

/**
 * Looks up the offset by text size. The offset in the features can't be used, because clustered sources convert array
 * properties to strings.
 */
const textOffset = [
  'match',
  ['get', 'textSize'],
  ...Object.entries(counterOffsetByTextSize).flatMap(([size, offset]) => [Number(size), ['literal', offset]]),
  ['literal', [0, 0]],
] as unknown as ExpressionSpecification;

const spotLayout: SymbolLayerSpecification['layout'] = {
  'icon-image': ['get', 'icon'],
  'icon-size': 1,
  'icon-allow-overlap': true,
  'icon-anchor': ['get', 'anchorPosition'],
  'text-field': ['get', 'textField'],
  'text-font': ['Open Sans Bold'],
  'text-allow-overlap': true,
  'text-anchor': ['get', 'anchorPosition'],
  'text-size': ['get', 'textSize'],
  'text-offset': textOffset,
  'symbol-sort-key': ['get', 'sortKey'],
};
const spotPaint = {'text-color': Colors.white};

interface SpotMarkerProps {
  spots: readonly DeploymentSpot[];
  zoomLevel: number;
  selectedSpotId?: number;
  onMarkerPress?(spot: DeploymentSpot): void;
  /** If set, spots are clustered at low zoom levels. */
  onClusterPress?(center: LngLat): void;
}

/** Shows deployment spots and how many vehicles each of them still needs. */
export const SpotMarker = memo(function SpotMarker({
  spots,
  zoomLevel,
  selectedSpotId,
  onMarkerPress,
  onClusterPress,
}: SpotMarkerProps) {
  const shape = useSpotsShape({spots, zoomLevel, selectedSpotId});
  const latest = useLatestRef({spots, onMarkerPress, onClusterPress});
  const onPress = useCallback(
    ([feature]: Feature[]) => {
      if (!feature) return;
      const {cluster, spotId} = feature.properties ?? {};
      if (cluster) {
        latest.current.onClusterPress?.((feature.geometry as Point).coordinates as LngLat);
        return;
      }
      // Pass on the original spot, because the feature's position may have been shifted to separate overlapping spots.
      const spot = latest.current.spots.find(({id}) => id === spotId);
      if (spot) latest.current.onMarkerPress?.(spot);
    },
    [latest],
  );
  return (
    <MapSource
      id="spotsShapeSource"
      data={shape}
      cluster={onClusterPress !== undefined}
      clusterRadius={spotMarkerClusterRadius}
      clusterMaxZoom={spotMarkerClusterMaxZoomLevel}
      hitSlop={PIN_HIT_SLOP}
      onPress={onMarkerPress || onClusterPress ? onPress : undefined}
    >
      <MapLayer
        id="spotPointCount"
        type="symbol"
        filter={clusterFilter}
        beforeId={OrderLayerIndex.SPOT_COUNTERS}
        {...style.clusterCount}
      />
      <MapLayer
        id="spotsSymbolLayer"
        type="symbol"
        filter={singleSpotFilter}
        beforeId={OrderLayerIndex.SPOTS}
        layout={spotLayout}
        paint={spotPaint}
      />
      {onMarkerPress && <PressTargetLayer id="spotsPress" zoomLevel={zoomLevel} />}
    </MapSource>
  );
});
