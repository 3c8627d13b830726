import {MapLayer} from '../../platform/map/MapLayer';
import {OrderLayerIndex} from './OrderLayerIndex';
import {areVehiclesClustered} from './vehicles/zoomLevels';

interface PressTargetLayerProps {
  id: string;
  zoomLevel: number;
}

/**
 * Lets pins that are drawn above the vehicles receive presses. Of all map sources under the finger, Android reports the
 * press only to the one with the topmost layer. That would be the vehicles' source, because its counters are drawn
 * above all pins, so this adds an invisible layer above the counters. At low zoom levels, vehicle clusters cover the
 * pins and should receive the press, so the layer isn't rendered.
 */
export const PressTargetLayer = ({id, zoomLevel}: PressTargetLayerProps) =>
  !areVehiclesClustered(zoomLevel) && (
    <MapLayer id={id} type="symbol" minzoom={24} beforeId={OrderLayerIndex.USER_LOCATION} />
  );
