import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import {Colors, Text} from '../../uikit';

/** Marks an ongoing session with an animated dot. */
export function OngoingIndicator() {
  const progress = useSharedValue(1);
  useEffect(() => {
    progress.value = withRepeat(withTiming(0.5, {duration: 1000, easing: Easing.ease}), -1);
    return () => cancelAnimation(progress);
  }, [progress]);
  const ringStyle = useAnimatedStyle(() => ({
    opacity: progress.value - 0.5,
    transform: [{scale: progress.value}],
  }));
  return (
    <View style={styles.line}>
      <Text
        type="BodySRegular"
        color={Colors.content.actionPrimary}
        intlId={$tk.views.OngoingIndicator.sessionOngoing}
      />
      <View style={styles.mark}>
        <View style={styles.dot} />
        <Animated.View style={[styles.ring, ringStyle]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 4},
  mark: {width: 22, height: 22, alignItems: 'center', justifyContent: 'center'},
  dot: {
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: Colors.content.actionPrimary,
    backgroundColor: Colors.green200,
  },
  ring: {
    position: 'absolute',
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: Colors.content.actionPrimary,
  },
});
