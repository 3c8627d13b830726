import {MapLayer} from '../../platform/map/MapLayer';
import {OrderLayerIndex} from './OrderLayerIndex';

/**
 * Draws nothing. Of all sources under a finger, a phone presses the one that owns the topmost layer, which is that of
 * the vehicles with their counters. Pins that lie above the vehicles have the press with this layer among their own.
 */
export const PressLayer = ({id}: {id: string}) => (
  <MapLayer id={id} type="symbol" minzoom={24} beforeId={OrderLayerIndex.USER_LOCATION} />
);
