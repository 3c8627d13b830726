import {MapLayer} from '../../platform/map/MapLayer';
import {OrderLayerIndex} from './OrderLayerIndex';
import {clusterMaxZoomLevel} from './vehicles/zoomLevels';

interface PressTargetLayerProps {
  id: string;
  zoomLevel: number;
}

/**
 * An invisible layer for map sources whose pins are drawn above the vehicles. Without it, these pins wouldn't receive
 * presses: if several sources are under the finger, Android reports the press only to the source with the topmost
 * layer, and that would be the source with the vehicles and their counters. At low zoom levels, clusters are drawn
 * above these pins, so the layer isn't rendered.
 */
export const PressTargetLayer = ({id, zoomLevel}: PressTargetLayerProps) =>
  zoomLevel >= clusterMaxZoomLevel + 1 && (
    <MapLayer id={id} type="symbol" minzoom={24} beforeId={OrderLayerIndex.USER_LOCATION} />
  );
