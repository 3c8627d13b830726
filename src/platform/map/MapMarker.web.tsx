import {useLayoutEffect, useState} from 'react';
import {createPortal} from 'react-dom';

import {useBrowserMap} from './BrowserMapContext';
import type {MapMarkerProps} from './map.types';

/**
 * Creates the outer element of a marker. Without a role, the engine would turn it into a button, although it already
 * contains one.
 */
function createMarkerElement(): HTMLElement {
  const frame = document.createElement('div');
  frame.setAttribute('role', 'none');
  frame.setAttribute('aria-label', '');
  return frame;
}

export function MapMarker({lngLat: [lng, lat], anchor, children}: MapMarkerProps) {
  const {engine, map} = useBrowserMap();
  const [marker] = useState(() => new engine.Marker({element: createMarkerElement(), anchor}));
  useLayoutEffect(() => {
    marker.setLngLat([lng, lat]).addTo(map);
  }, [marker, map, lng, lat]);
  useLayoutEffect(() => () => void marker.remove(), [marker]);
  return createPortal(children, marker.getElement());
}
