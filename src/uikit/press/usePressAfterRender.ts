import {useLayoutEffect, useRef, useState} from 'react';

import {topLayerChangeCounter} from '../../utils/topLayerChangeCounter';

/** Set from a press until React has rendered its result. */
let unrenderedPress: {topLayerChanges: number} | undefined;

/**
 * Returns a press handler that always sees the result of the previous press. If JavaScript was busy, React Native delivers
 * several presses before the next render. All but the first one then wait for that render. They are ignored if the first
 * one has removed or disabled the button, or opened or closed a screen or dialog.
 */
export function usePressAfterRender<Event>(onPress: ((event: Event) => void) | null | undefined) {
  const [pressCount, setPressCount] = useState(0);
  const press = (event: Event, previousPress = unrenderedPress): void => {
    if (unrenderedPress) {
      setTimeout(() => latestPress.current?.(event, previousPress));
      return;
    }
    const topLayerChanges = topLayerChangeCounter.getCount();
    if (previousPress && previousPress.topLayerChanges !== topLayerChanges) return;
    unrenderedPress = {topLayerChanges};
    setPressCount(count => count + 1);
    onPress?.(event);
  };
  const latestPress = useRef<typeof press>(undefined);
  useLayoutEffect(() => {
    latestPress.current = press;
    return () => {
      latestPress.current = undefined;
    };
  });
  // Runs after each render that follows a press, also if the press has removed the button.
  useLayoutEffect(
    () => () => {
      unrenderedPress = undefined;
    },
    [pressCount],
  );
  return onPress ? (event: Event) => press(event) : undefined;
}
