import {memo, type ReactNode} from 'react';
import {type ViewStyle} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';

import {Colors} from '../colors/Colors';
import {useDynamicColor} from '../colors/useDynamicColor';
import {
  BINARY_SWITCH_DEFAULT_ANIMATION_DURATION,
  BinarySwitchPressable,
  type BinarySwitchProps,
} from './BinarySwitchPressable';
import {type BinarySwitchStateName, getBinarySwitchState} from './BinarySwitchState';

const RadioButtonContainerStyles: Record<BinarySwitchStateName, {backgroundColor: string; borderColor: string}> = {
  checkedEnabled: {backgroundColor: Colors.bg.actionPrimary, borderColor: Colors.bg.actionPrimary},
  uncheckedEnabled: {backgroundColor: Colors.special.nulled, borderColor: Colors.border.neutralSecondary},
  checkedDisabled: {backgroundColor: Colors.special.bg.disabled, borderColor: Colors.special.nulled},
  uncheckedDisabled: {backgroundColor: Colors.special.bg.disabled, borderColor: Colors.border.neutralSecondary},
};

const RadioButtonContentStyles: Record<
  BinarySwitchStateName,
  {backgroundColor: string; width: number; height: number}
> = {
  checkedEnabled: {backgroundColor: Colors.content.primaryInverted, width: 10, height: 10},
  uncheckedEnabled: {backgroundColor: Colors.special.nulled, width: 0, height: 0},
  checkedDisabled: {backgroundColor: Colors.content.tertiary, width: 10, height: 10},
  uncheckedDisabled: {backgroundColor: Colors.special.bg.disabled, width: 0, height: 0},
};

const BaseRadioButtonContainerStyles: ViewStyle = {
  width: 24,
  height: 24,
  borderRadius: 24,
  borderWidth: 2,
  alignItems: 'center',
  justifyContent: 'center',
};

const BaseRadioButtonContentStyles: ViewStyle = {width: 10, height: 10, borderRadius: 10};

const switchAnimationConfig = {duration: BINARY_SWITCH_DEFAULT_ANIMATION_DURATION};

export const RadioButton = memo(function RadioButton({style, ...props}: BinarySwitchProps): ReactNode {
  const state = getBinarySwitchState({hasValue: props.value, isDisabled: props.disabled});
  const ringBackground = useDynamicColor(RadioButtonContainerStyles[state].backgroundColor);
  const ringBorder = useDynamicColor(RadioButtonContainerStyles[state].borderColor);
  const dotColor = useDynamicColor(RadioButtonContentStyles[state].backgroundColor);
  const {width, height} = RadioButtonContentStyles[state];
  const ringStyle = useAnimatedStyle(
    () => ({
      ...BaseRadioButtonContainerStyles,
      backgroundColor: withTiming(ringBackground, switchAnimationConfig),
      borderColor: withTiming(ringBorder, switchAnimationConfig),
    }),
    [ringBackground, ringBorder],
  );
  const dotStyle = useAnimatedStyle(
    () => ({
      ...BaseRadioButtonContentStyles,
      width,
      height,
      backgroundColor: withTiming(dotColor, switchAnimationConfig),
    }),
    [width, height, dotColor],
  );
  return (
    <BinarySwitchPressable accessibilityRole="radio" touchExtension={12} {...props}>
      <Animated.View style={[style, ringStyle]}>
        <Animated.View style={dotStyle} />
      </Animated.View>
    </BinarySwitchPressable>
  );
});
