import {GeoJSONSource} from '@maplibre/maplibre-react-native';
import {useContext, useMemo} from 'react';

import {usePressAfterRender} from '../../utils/hooks/usePressAfterRender';
import type {MapSourceProps} from './map.types';
import {MapSourceIdContext} from './MapSourceIdContext';
import {MapStyleLoadedContext} from './MapStyleLoadedContext';
import {stringifyMapData} from './stringifyMapData';

export function MapSource({id, data, onPress, hitSlop = 0, children, ...options}: MapSourceProps) {
  // The engine expects JSON text. Memoize it, because this component also re-renders when only a layer has changed.
  const text = useMemo(() => stringifyMapData(data), [data]);
  const press = usePressAfterRender(onPress);
  const isMapStyleLoaded = useContext(MapStyleLoadedContext);
  // After a style change, the engine would restore the sources in random order. Unmount them until the style has
  // loaded, so that they are added in the right order.
  if (!isMapStyleLoaded) return null;
  return (
    <GeoJSONSource
      {...options}
      id={id}
      data={text}
      hitbox={{top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop}}
      onPress={
        press &&
        (event => {
          event.stopPropagation();
          press(event.nativeEvent.features);
        })
      }
    >
      <MapSourceIdContext value={id}>{children}</MapSourceIdContext>
    </GeoJSONSource>
  );
}
