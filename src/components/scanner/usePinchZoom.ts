import {useMemo, useRef, useState} from 'react';
import {Gesture} from 'react-native-gesture-handler';

import {MAX_ZOOM_FACTOR} from '../../platform/camera/CameraView.types';
import {useLatestRef} from '../../utils/hooks/useLatestRef';

/** Lets the worker zoom by pinching. When `chosenZoom` changes, it replaces the zoom set by pinching. */
export function usePinchZoom(chosenZoom: number) {
  const [pinched, setPinched] = useState({from: chosenZoom, zoom: chosenZoom});
  const zoom = pinched.from === chosenZoom ? pinched.zoom : chosenZoom;
  const latest = useLatestRef({chosenZoom, zoom});
  const start = useRef(zoom);
  const pinch = useMemo(
    () =>
      Gesture.Pinch()
        .runOnJS(true)
        .onStart(() => {
          start.current = latest.current.zoom;
        })
        .onUpdate(({scale}) =>
          setPinched({
            from: latest.current.chosenZoom,
            zoom: Math.min(Math.max(start.current * scale, 1), MAX_ZOOM_FACTOR),
          }),
        ),
    [latest],
  );
  return {zoom, pinch};
}
