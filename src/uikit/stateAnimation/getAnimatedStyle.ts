import {type Animated, type TextStyle, type ViewStyle} from 'react-native';

type TextOrViewStyle = TextStyle | ViewStyle;
type StyleValues = Record<string, unknown>;

const isColorValue = (key: string, value: unknown): value is string => typeof value === 'string' && /color$/i.test(key);

/**
 * Returns the style for the transition between two states. Numbers and colors are animated. Other properties switch to
 * their new value immediately. Properties that only one of the states has are left out, so the child's own style
 * applies until the transition has finished.
 */
export function getAnimatedStyle(from: TextOrViewStyle, to: TextOrViewStyle, progress: Animated.Value): StyleValues {
  const source = from as StyleValues;
  const style: StyleValues = {};
  for (const [key, end] of Object.entries(to)) {
    if (!(key in source)) continue;
    const start = source[key];
    if (start === end) {
      style[key] = end;
    } else if (typeof start === 'number' && typeof end === 'number') {
      style[key] = progress.interpolate({inputRange: [0, 1], outputRange: [start, end]});
    } else if (isColorValue(key, start) && isColorValue(key, end)) {
      style[key] = progress.interpolate({inputRange: [0, 1], outputRange: [start, end]});
    } else {
      style[key] = end;
    }
  }
  return style;
}
