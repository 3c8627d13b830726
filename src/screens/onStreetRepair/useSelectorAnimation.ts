import {useRef, useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import {Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

export const TITLE_HEIGHT = 80;
const ANIMATION_OPTIONS = {duration: 300, easing: Easing.bezier(0, 0, 0.58, 1)};

/**
 * Moves the question about whether the worker can fix the vehicle from the center of the screen to the top, and fades
 * in the list below it.
 */
export function useSelectorAnimation() {
  const progress = useSharedValue(0);
  const offset = useSharedValue(0);
  const heights = useRef({area: 0, selector: 0});
  const [isStarted, setIsStarted] = useState(false);

  const measure =
    (part: 'area' | 'selector') =>
    ({nativeEvent}: LayoutChangeEvent) => {
      heights.current[part] = nativeEvent.layout.height;
      const {area, selector} = heights.current;
      if (progress.value === 0 && area && selector) offset.value = (area - selector) / 2;
    };
  const selectorStyle = useAnimatedStyle(() => ({
    marginTop: interpolate(progress.value, [0, 1], [offset.value, -TITLE_HEIGHT]),
  }));
  const titleStyle = useAnimatedStyle(() => ({opacity: 1 - progress.value}));
  const issuesStyle = useAnimatedStyle(() => ({opacity: progress.value}));

  return {
    isStarted,
    start: () => {
      if (isStarted) return;
      setIsStarted(true);
      progress.value = withTiming(1, ANIMATION_OPTIONS);
    },
    onAreaLayout: measure('area'),
    onSelectorLayout: measure('selector'),
    selectorStyle,
    titleStyle,
    issuesStyle,
  };
}
