import {Marker} from '@maplibre/maplibre-react-native';

import type {MapMarkerProps} from './map.types';

export function MapMarker({id, lngLat, children}: MapMarkerProps) {
  return (
    <Marker id={id} lngLat={lngLat}>
      {children}
    </Marker>
  );
}
