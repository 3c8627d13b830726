import {type ReactNode, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {Easing, useAnimatedProps, useSharedValue, withTiming} from 'react-native-reanimated';
import {Circle, Svg} from 'react-native-svg';

import {getCompletionRatio} from './getCompletionRatio';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const STROKE_WIDTH = 4;

interface PieChartProps {
  total: number;
  value: number;
  color: string;
  /** Color of the full ring behind the arc. */
  defaultColor?: string;
  radius?: number;
  children?: ReactNode;
}

/** Shows `value` as a share of `total` in a ring chart. The arc starts at the top. */
export function PieChart({total, value, color, defaultColor, radius = 20, children}: PieChartProps) {
  const size = 2 * radius + STROKE_WIDTH;
  const circumference = 2 * Math.PI * radius;
  const target = circumference * Math.min(1, getCompletionRatio(value, total));

  const length = useSharedValue(0);
  useEffect(() => {
    length.value = withTiming(target, {duration: 1000, easing: Easing.out(Easing.ease)});
  }, [target, length]);
  const arcProps = useAnimatedProps(() => ({
    strokeDasharray: [length.value, circumference - length.value],
    strokeDashoffset: circumference / 4,
  }));

  const circle = {r: radius, cx: size / 2, cy: size / 2, fill: 'none', strokeWidth: STROKE_WIDTH};
  return (
    <View style={{width: size, height: size}}>
      <Svg width={size} height={size}>
        {defaultColor && <Circle {...circle} stroke={defaultColor} />}
        {target > 0 && <AnimatedCircle {...circle} stroke={color} animatedProps={arcProps} />}
      </Svg>
      <View style={styles.center}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  center: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center'},
});
