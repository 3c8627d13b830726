import {useEffectEvent, useLayoutEffect, useState} from 'react';

import {useBrowserMap} from './BrowserMapContext';
import type {MapSourceProps} from './map.types';
import {MapSourceIdContext} from './MapSourceIdContext';

export function MapSource({id, data, onPress, hitSlop = 0, children, ...options}: MapSourceProps) {
  const browserMap = useBrowserMap();
  // Effects of children run before those of their parent, so render the layers only after the source has been added.
  const [isAdded, setAdded] = useState(false);

  const add = useEffectEvent(() => browserMap.addSource(id, options, data));
  useLayoutEffect(() => {
    add();
    setAdded(true);
    return () => browserMap.removeSource(id);
  }, [browserMap, id]);

  useLayoutEffect(() => browserMap.setData(id, data), [browserMap, id, data]);
  useLayoutEffect(
    () => browserMap.setPressHandler(id, onPress && {onPress, hitSlop}),
    [browserMap, id, onPress, hitSlop],
  );

  return isAdded ? <MapSourceIdContext value={id}>{children}</MapSourceIdContext> : null;
}
