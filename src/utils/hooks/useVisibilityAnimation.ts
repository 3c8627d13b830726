import {useEffect, useState} from 'react';
import {Animated} from 'react-native';

import {useLatest} from './useLatest';

interface VisibilityAnimationOptions {
  /** Milliseconds. */
  duration: number;
  onHidden?: () => void;
}

/**
 * Runs from 0 to 1 when something shows, and back before it is unmounted.
 * A show during a hide turns round where it stands, and that hide never ends.
 */
export function useVisibilityAnimation(isVisible: boolean, {duration, onHidden}: VisibilityAnimationOptions) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isMounted, setIsMounted] = useState(isVisible);
  if (isVisible && !isMounted) setIsMounted(true);
  const latestOnHidden = useLatest(onHidden);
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
