import {useCallback, useEffect, useLayoutEffect, useRef, useState} from 'react';

import {topLayerChangeCounter} from '../topLayerChangeCounter';

// If JavaScript was busy, React Native delivers several presses and typed letters at once, before the next render. A
// press handler would then still see the old state: a request could be sent twice, or two screens could close. So each
// press waits until React has rendered the result of the previous event.

/** A press or a typed letter. */
interface InputEvent {
  /** Value of `topLayerChangeCounter` before the event. */
  topLayerChanges: number;
}

/** The latest event, until React has rendered its result. */
let unrenderedEvent: InputEvent | undefined;

export const isRenderPending = (): boolean => unrenderedEvent !== undefined;

function callAfterRender(fn: () => void): void {
  if (isRenderPending()) setTimeout(() => callAfterRender(fn));
  else fn();
}

/** Returns a function to call when an event occurs. Presses then wait until React has rendered the event's result. */
export function useDelayPressesUntilRender(): () => void {
  const ownEvent = useRef<InputEvent>(undefined);
  const [eventCount, setEventCount] = useState(0);
  useEffect(
    // React runs this cleanup after the render that follows an event, even if the event has removed the component.
    () => () => {
      if (unrenderedEvent === ownEvent.current) unrenderedEvent = undefined;
    },
    [eventCount],
  );
  return useCallback(() => {
    unrenderedEvent = {topLayerChanges: topLayerChangeCounter.getCount()};
    ownEvent.current = unrenderedEvent;
    setEventCount(count => count + 1);
  }, []);
}

/**
 * Returns a press handler that calls `onPress` after React has rendered the result of the previous event. Ignores the
 * press if that event has removed or disabled the button, or opened or closed a screen or dialog.
 */
export function usePressAfterRender<Args extends unknown[]>(onPress: ((...args: Args) => void) | null | undefined) {
  const delayPresses = useDelayPressesUntilRender();
  /** Undefined if the button is disabled or has been removed. */
  const latestOnPress = useRef<typeof onPress>(undefined);
  useLayoutEffect(() => {
    latestOnPress.current = onPress;
    return () => {
      latestOnPress.current = undefined;
    };
  }, [onPress]);

  if (!onPress) return undefined;
  return (...args: Args): void => {
    const previousEvent = unrenderedEvent;
    callAfterRender(() => {
      const hasTopLayerChanged =
        previousEvent !== undefined && previousEvent.topLayerChanges !== topLayerChangeCounter.getCount();
      if (!latestOnPress.current || hasTopLayerChanged) return;
      delayPresses();
      latestOnPress.current(...args);
    });
  };
}
