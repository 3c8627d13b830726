import type {AnimationObject} from 'lottie-react-native';
import {memo, useMemo} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors} from '../colors/Colors';
import type {DynamicColor} from '../colors/DynamicColor';
import {useDynamicColor} from '../colors/useDynamicColor';
import {AnimatedImage} from './AnimatedImage';
import {getColorizedSpinnerString} from './getColorizedSpinnerString';
import {spinnerAnimationTemplate} from './spinnerAnimationTemplate';

export interface SpinnerProps {
  size?: number;
  color?: DynamicColor;
  style?: StyleProp<ViewStyle>;
}

export const Spinner = memo(function Spinner({size = 80, color = Colors.content.actionSecondary, style}: SpinnerProps) {
  const strokeColor = useDynamicColor(color);
  const source = useMemo<AnimationObject>(
    () => JSON.parse(getColorizedSpinnerString(spinnerAnimationTemplate, strokeColor)),
    [strokeColor],
  );
  return (
    <View accessible aria-busy style={[style, {width: size, height: size}]}>
      <AnimatedImage source={source} lottieViewStyle={styles.animation} />
    </View>
  );
});

const styles = StyleSheet.create({animation: {width: '100%', height: '100%'}});
