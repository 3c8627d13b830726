import type {LayerSpecification} from 'maplibre-gl';
import {useContext, useEffectEvent, useLayoutEffect} from 'react';

import {useBrowserMap} from './BrowserMapContext';
import type {MapLayerProps} from './map.types';
import {MapSourceIdContext} from './MapSourceIdContext';

export function MapLayer({beforeId, ...layer}: MapLayerProps) {
  const browserMap = useBrowserMap();
  const source = useContext(MapSourceIdContext);
  const {id, paint, layout, filter} = layer;

  const add = useEffectEvent(() =>
    browserMap.addLayer({...layer, source} as LayerSpecification & {source: string}, beforeId),
  );
  useLayoutEffect(() => {
    add();
    return () => browserMap.removeLayer(id);
  }, [browserMap, id, source, beforeId]);

  useLayoutEffect(
    () => browserMap.setLayerStyle(id, {paint, layout, filter} as Parameters<typeof browserMap.setLayerStyle>[1]),
    [browserMap, id, paint, layout, filter],
  );
  return null;
}
