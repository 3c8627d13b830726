import {type Animated, type TextStyle, type ViewStyle} from 'react-native';

type TextOrViewStyle = TextStyle | ViewStyle;
type StyleValues = Record<string, unknown>;

const isColorValue = (key: string, value: unknown): value is string => typeof value === 'string' && /color$/i.test(key);

/**
 * The style on the way from one state to another. What both states have as a number or a colour moves smoothly,
 * other common entries switch at once. What only one of them has is left to the child's own style until the end.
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
