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

const ToggleContainerStyles: Record<BinarySwitchStateName, {backgroundColor: string}> = {
  checkedEnabled: {backgroundColor: Colors.bg.actionPrimary},
  uncheckedEnabled: {backgroundColor: Colors.bgActive.neutralSecondaryHard},
  checkedDisabled: {backgroundColor: Colors.bgActive.actionSecondary},
  uncheckedDisabled: {backgroundColor: Colors.bg.neutralSecondary},
};

type KnobStyle = {left: number; backgroundColor: string; borderColor: string; borderWidth: number};

const enabledKnobStyle = {
  backgroundColor: Colors.static.content.keyLight,
  borderColor: Colors.transparent,
  borderWidth: 0,
};
const disabledKnobStyle = {backgroundColor: Colors.transparent, borderColor: Colors.layer.floor1, borderWidth: 2};

const ToggleContentStyles: Record<BinarySwitchStateName, KnobStyle> = {
  checkedEnabled: {...enabledKnobStyle, left: 22},
  uncheckedEnabled: {...enabledKnobStyle, left: 2},
  checkedDisabled: {...disabledKnobStyle, left: 22},
  uncheckedDisabled: {...disabledKnobStyle, left: 2},
};

const BaseToggleContainerStyles: ViewStyle = {
  position: 'relative',
  width: 52,
  height: 32,
  borderRadius: 16,
  alignItems: 'center',
  justifyContent: 'center',
};

const BaseToggleContentStyles: ViewStyle = {
  position: 'absolute',
  width: 28,
  height: 28,
  borderRadius: 28,
  left: 2,
  top: 2,
  bottom: 2,
};

const switchAnimationConfig = {duration: BINARY_SWITCH_DEFAULT_ANIMATION_DURATION};

export const Toggle = memo(function Toggle({style, ...props}: BinarySwitchProps): ReactNode {
  const state = getBinarySwitchState({hasValue: props.value, isDisabled: props.disabled});
  const {left, borderWidth} = ToggleContentStyles[state];
  const trackColor = useDynamicColor(ToggleContainerStyles[state].backgroundColor);
  const knobColor = useDynamicColor(ToggleContentStyles[state].backgroundColor);
  const knobBorder = useDynamicColor(ToggleContentStyles[state].borderColor);
  const trackStyle = useAnimatedStyle(
    () => ({...BaseToggleContainerStyles, backgroundColor: withTiming(trackColor, switchAnimationConfig)}),
    [trackColor],
  );
  const knobStyle = useAnimatedStyle(
    () => ({
      ...BaseToggleContentStyles,
      backgroundColor: knobColor,
      borderColor: knobBorder,
      borderWidth,
      left: withTiming(left, switchAnimationConfig),
    }),
    [knobColor, knobBorder, borderWidth, left],
  );
  return (
    <BinarySwitchPressable accessibilityRole="switch" touchExtension={8} {...props}>
      <Animated.View style={[style, trackStyle]}>
        <Animated.View style={knobStyle} />
      </Animated.View>
    </BinarySwitchPressable>
  );
});
