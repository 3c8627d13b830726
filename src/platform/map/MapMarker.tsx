import {Marker} from '@maplibre/maplibre-react-native';

import {usePressAfterRender} from '../../utils/hooks/usePressAfterRender';
import type {MapMarkerProps} from './map.types';

export function MapMarker({id, lngLat, anchor, children}: MapMarkerProps) {
  const press = usePressAfterRender(children.props.onPress);
  return (
    <Marker
      id={id}
      lngLat={lngLat}
      anchor={anchor}
      // The map engine receives touches before the view inside the marker does. Handle the press here, so that it
      // doesn't also count as a press on the map.
      onPress={event => {
        event.stopPropagation();
        press?.();
      }}
    >
      {children}
    </Marker>
  );
}
