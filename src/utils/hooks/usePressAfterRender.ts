import {useCallback, useEffect, useLayoutEffect, useRef, useState} from 'react';

import {topLayerChangeCounter} from '../topLayerChangeCounter';

/** Set from an event, such as a press or a typed letter, until React has rendered its result. */
let unrenderedEvent: {topLayerChanges: number} | undefined;

/** True if the previous event has a result that the worker can't see yet. */
export const isRenderPending = (): boolean => unrenderedEvent !== undefined;

/** Returns a function that makes further presses wait until React has rendered the result of the current event. */
export function useDelayPressesUntilRender(): () => void {
  const [eventCount, setEventCount] = useState(0);
  const ownEvent = useRef<typeof unrenderedEvent>(undefined);
  // Runs after the render that follows the event, also if the event has removed the component.
  useEffect(
    () => () => {
      if (unrenderedEvent === ownEvent.current) unrenderedEvent = undefined;
    },
    [eventCount],
  );
  return useCallback(() => {
    ownEvent.current = unrenderedEvent = {topLayerChanges: topLayerChangeCounter.getCount()};
    setEventCount(count => count + 1);
  }, []);
}

/**
 * Returns a press handler that always sees the result of the previous event. If JavaScript was busy, React Native
 * delivers several presses before the next render. All but the first one then wait for that render. They are ignored if
 * the first one has removed or disabled the button, or opened or closed a screen or dialog.
 */
export function usePressAfterRender<Args extends unknown[]>(onPress: ((...args: Args) => void) | null | undefined) {
  const delayPresses = useDelayPressesUntilRender();
  const press = (previousEvent: typeof unrenderedEvent, ...args: Args): void => {
    if (isRenderPending()) {
      setTimeout(() => latestPress.current?.(previousEvent, ...args));
      return;
    }
    if (previousEvent && previousEvent.topLayerChanges !== topLayerChangeCounter.getCount()) return;
    delayPresses();
    onPress?.(...args);
  };
  const latestPress = useRef<typeof press>(undefined);
  useLayoutEffect(() => {
    latestPress.current = press;
    return () => {
      latestPress.current = undefined;
    };
  });
  return onPress ? (...args: Args) => latestPress.current?.(unrenderedEvent, ...args) : undefined;
}
