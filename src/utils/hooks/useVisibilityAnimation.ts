import {useEffect, useState} from 'react';
import {Animated} from 'react-native';

import {useLatestRef} from './useLatestRef';

interface VisibilityAnimationOptions {
  /** In milliseconds. */
  duration: number;
  onHidden?: () => void;
}

/**
 * Animates `progress` from 0 to 1 when an element appears, and back to 0 before it's unmounted. If the element is shown
 * again while it's disappearing, the animation reverses from its current position and `onHidden` isn't called.
 */
export function useVisibilityAnimation(isVisible: boolean, {duration, onHidden}: VisibilityAnimationOptions) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isMounted, setIsMounted] = useState(isVisible);
  if (isVisible && !isMounted) setIsMounted(true);
  const latestOnHidden = useLatestRef(onHidden);
  useEffect(() => {
    if (!isMounted) return;
    Animated.timing(progress, {toValue: isVisible ? 1 : 0, duration, useNativeDriver: false}).start(({finished}) => {
      if (!finished || isVisible) return;
      setIsMounted(false);
      latestOnHidden.current?.();
    });
  }, [isVisible, isMounted, duration, progress, latestOnHidden]);
  return {isMounted, progress};
}
