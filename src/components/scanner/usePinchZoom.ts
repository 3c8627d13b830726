import {useMemo, useRef} from 'react';
import {Gesture} from 'react-native-gesture-handler';

import {MAX_ZOOM_FACTOR} from '../../platform/camera/CameraView.types';
import {useLatestRef} from '../../utils/hooks/useLatestRef';

/** Returns a gesture that lets the worker zoom by pinching. */
export function usePinchZoom(zoom: number, setZoom: (zoom: number) => void) {
  const latest = useLatestRef({zoom, setZoom});
  const start = useRef(zoom);
  return useMemo(
    () =>
      Gesture.Pinch()
        .runOnJS(true)
        .onStart(() => {
          start.current = latest.current.zoom;
        })
        .onUpdate(({scale}) => latest.current.setZoom(Math.min(Math.max(start.current * scale, 1), MAX_ZOOM_FACTOR))),
    [latest],
  );
}
