import {useLayoutEffect, useState} from 'react';
import {createPortal} from 'react-dom';

import {useBrowserMap} from './BrowserMapContext';
import type {MapMarkerProps} from './map.types';

export function MapMarker({lngLat: [lng, lat], anchor, children}: MapMarkerProps) {
  const {engine, map} = useBrowserMap();
  const [marker] = useState(() => new engine.Marker({element: document.createElement('div'), anchor}));
  useLayoutEffect(() => {
    marker.setLngLat([lng, lat]).addTo(map);
  }, [marker, map, lng, lat]);
  useLayoutEffect(() => () => void marker.remove(), [marker]);
  return createPortal(children, marker.getElement());
}
