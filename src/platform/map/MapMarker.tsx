import {Marker} from '@maplibre/maplibre-react-native';

import type {MapMarkerProps} from './map.types';

export function MapMarker({id, lngLat, anchor, children}: MapMarkerProps) {
  return (
    <Marker id={id} lngLat={lngLat} anchor={anchor}>
      {children}
    </Marker>
  );
}
