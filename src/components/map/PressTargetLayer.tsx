import {MapLayer} from '../../platform/map/MapLayer';
import {OrderLayerIndex} from './OrderLayerIndex';
import {clusterMaxZoomLevel} from './vehicles/zoomLevels';

interface PressTargetLayerProps {
  id: string;
  zoomLevel: number;
}

/**
 * Draws nothing. Of all sources under a finger, a phone presses the one that owns the topmost layer, which is that of
 * the vehicles with their counters. Pins that lie above the vehicles have the press with this layer among their own; far
 * out they lie below the clusters.
 */
export const PressTargetLayer = ({id, zoomLevel}: PressTargetLayerProps) =>
  zoomLevel >= clusterMaxZoomLevel + 1 && (
    <MapLayer id={id} type="symbol" minzoom={24} beforeId={OrderLayerIndex.USER_LOCATION} />
  );
