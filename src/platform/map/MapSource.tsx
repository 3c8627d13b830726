import {GeoJSONSource} from '@maplibre/maplibre-react-native';
import {useMemo} from 'react';

import type {MapSourceProps} from './map.types';
import {MapSourceContext} from './MapSourceContext';
import {writeMapData} from './writeMapData';

export function MapSource({id, data, onPress, hitSlop = 0, children, ...options}: MapSourceProps) {
  // The engine takes text; written once, it need not be written again when only a layer changes.
  const text = useMemo(() => writeMapData(data), [data]);
  return (
    <GeoJSONSource
      {...options}
      id={id}
      data={text}
      hitbox={{top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop}}
      onPress={
        onPress &&
        (event => {
          event.stopPropagation();
          onPress(event.nativeEvent.features);
        })
      }
    >
      <MapSourceContext value={id}>{children}</MapSourceContext>
    </GeoJSONSource>
  );
}
