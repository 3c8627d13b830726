import {GeoJSONSource} from '@maplibre/maplibre-react-native';
import {useContext, useMemo} from 'react';

import type {MapSourceProps} from './map.types';
import {MapSourceContext} from './MapSourceContext';
import {MapStyleContext} from './MapStyleContext';
import {stringifyMapData} from './stringifyMapData';

export function MapSource({id, data, onPress, hitSlop = 0, children, ...options}: MapSourceProps) {
  // The engine takes text; written once, it need not be written again when only a layer changes.
  const text = useMemo(() => stringifyMapData(data), [data]);
  // The engine would put the sources back in no fixed order under another style, so they are mounted anew in theirs.
  if (!useContext(MapStyleContext)) return null;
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
