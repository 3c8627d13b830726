import {type ReactNode, useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

/**
 * Lets the worker zoom and move the content with two fingers. When the fingers are lifted, the content returns to its
 * original size and position.
 */
export function PinchZoomView({children}: {children: ReactNode}) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const gesture = useMemo(() => {
    const pinch = Gesture.Pinch()
      .onUpdate(event => {
        scale.value = event.scale;
      })
      .onFinalize(() => {
        scale.value = withTiming(1);
      });
    // Requires two fingers, because swiping with one finger changes the page.
    const pan = Gesture.Pan()
      .minPointers(2)
      .averageTouches(true)
      .onUpdate(event => {
        x.value = event.translationX;
        y.value = event.translationY;
      })
      .onFinalize(() => {
        x.value = withTiming(0);
        y.value = withTiming(0);
      });
    return Gesture.Simultaneous(pinch, pan);
  }, [scale, x, y]);
  const zoomed = useAnimatedStyle(() => ({
    transform: [{translateX: x.value}, {translateY: y.value}, {scale: scale.value}],
  }));
  return (
    <GestureDetector gesture={gesture} touchAction="pan-x">
      <View style={styles.page} collapsable={false}>
        <Animated.View style={zoomed}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
});
