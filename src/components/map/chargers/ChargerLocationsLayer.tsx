import type {SymbolLayerSpecification} from '@maplibre/maplibre-gl-style-spec';
import {memo, useMemo} from 'react';

import type {ChargerLocation} from '../../../gen/didodoVazaz/records/ChargerLocation';
import {MapLayer} from '../../../platform/map/MapLayer';
import {MapSource} from '../../../platform/map/MapSource';
import {OrderLayerIndex} from '../OrderLayerIndex';
import {CHARGER_NAME_MIN_ZOOM, getChargerLocationsGeometry} from './getChargerLocationsGeometry';

const pinLayout: SymbolLayerSpecification['layout'] = {
  'icon-image': ['get', 'iconName'],
  'icon-anchor': 'bottom',
  'icon-allow-overlap': true,
  'text-field': ['get', 'label'],
  'text-font': ['Open Sans Bold'],
  'text-size': 11,
  'text-offset': [0, -3],
  'text-allow-overlap': true,
  'symbol-sort-key': ['get', 'sortKey'],
};
const pinPaint: SymbolLayerSpecification['paint'] = {
  'icon-opacity': ['get', 'opacity'],
  'text-color': '#ffffff',
  'text-opacity': ['get', 'textOpacity'],
};

interface ChargerLocationsLayerProps {
  locations: readonly ChargerLocation[];
  zoomLevel: number;
}

export const ChargerLocationsLayer = memo(function ChargerLocationsLayer({
  locations,
  zoomLevel,
}: ChargerLocationsLayerProps) {
  const isNear = zoomLevel > CHARGER_NAME_MIN_ZOOM;
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the zoom only matters through `isNear`
  const data = useMemo(() => getChargerLocationsGeometry({locations, zoomLevel}), [locations, isNear]);
  return (
    <MapSource id="chargerLocations" data={data}>
      <MapLayer
        id="chargerLocationIcons"
        type="symbol"
        layout={pinLayout}
        paint={pinPaint}
        beforeId={OrderLayerIndex.CHARGER_LOCATIONS}
      />
    </MapSource>
  );
});
