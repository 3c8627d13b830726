import {Marker} from '@maplibre/maplibre-react-native';

import type {MapMarkerProps} from './map.types';

export function MapMarker({id, lngLat, anchor, children}: MapMarkerProps) {
  return (
    <Marker
      id={id}
      lngLat={lngLat}
      anchor={anchor}
      // The engine takes the touch before the view inside has it, and would go on to press the map.
      onPress={event => {
        event.stopPropagation();
        children.props.onPress?.();
      }}
    >
      {children}
    </Marker>
  );
}
