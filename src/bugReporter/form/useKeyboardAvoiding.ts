import {useEffect} from 'react';
import {Keyboard, type KeyboardMetrics, type ViewStyle} from 'react-native';
import {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

type KeyboardStyleWorklet = (keyboardVisible: boolean, keyboardEndCoordinates: KeyboardMetrics | null) => ViewStyle;

/**
 * Returns an animated style that makes room for the keyboard. By default, it moves the view up by the keyboard's
 * height. Pass a worklet to use a different style.
 * On Android, the animation starts only after the keyboard has opened or closed. The keyboard's height doesn't include
 * the navigation bar, so the screen must still add its bottom inset.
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
