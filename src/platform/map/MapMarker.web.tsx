import {useLayoutEffect, useState} from 'react';
import {createPortal} from 'react-dom';

import {useBrowserMap} from './BrowserMapContext';
import type {MapMarkerProps} from './map.types';

/** The engine would make a button of a frame without a role, around the button that stands in it. */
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
