import {useEffect} from 'react';
import {Keyboard, type KeyboardMetrics, type ViewStyle} from 'react-native';
import {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

type KeyboardStyleWorklet = (keyboardVisible: boolean, keyboardEndCoordinates: KeyboardMetrics | null) => ViewStyle;

/**
 * A style that follows the keyboard, on the UI thread: what the given worklet makes of it, or else an offset from the
 * bottom. Android tells of the keyboard when it has moved, and its height comes without the navigation bar's.
 */
export function useKeyboardAvoiding(animatedStyleWorkletFn?: KeyboardStyleWorklet) {
  const keyboardVisible = useSharedValue(false);
  const keyboardEndCoordinates = useSharedValue<KeyboardMetrics | null>(null);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({endCoordinates}) => {
        keyboardVisible.value = true;
        keyboardEndCoordinates.value = endCoordinates;
      }),
      Keyboard.addListener('keyboardDidHide', ({endCoordinates}) => {
        keyboardVisible.value = false;
        keyboardEndCoordinates.value = endCoordinates;
      }),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, [keyboardVisible, keyboardEndCoordinates]);
  const animatedStyle = useAnimatedStyle((): ViewStyle => {
    if (animatedStyleWorkletFn) return animatedStyleWorkletFn(keyboardVisible.value, keyboardEndCoordinates.value);
    return {bottom: withTiming(keyboardVisible.value ? (keyboardEndCoordinates.value?.height ?? 0) : 0)};
  });
  return {keyboardVisible, keyboardEndCoordinates, animatedStyle};
}
