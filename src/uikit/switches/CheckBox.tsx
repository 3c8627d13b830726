import {memo, type ReactNode} from 'react';
import {type ViewStyle} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';

import {Colors} from '../colors/Colors';
import {useDynamicColor} from '../colors/useDynamicColor';
import {Icon} from '../icon/Icon';
import {
  BINARY_SWITCH_DEFAULT_ANIMATION_DURATION,
  BinarySwitchPressable,
  type BinarySwitchProps,
} from './BinarySwitchPressable';
import {type BinarySwitchStateName, getBinarySwitchState} from './BinarySwitchState';

const CheckBoxContainerStyles: Record<BinarySwitchStateName, {backgroundColor: string; borderColor: string}> = {
  checkedEnabled: {backgroundColor: Colors.bg.actionPrimary, borderColor: Colors.bg.actionPrimary},
  uncheckedEnabled: {backgroundColor: Colors.special.nulled, borderColor: Colors.border.neutralSecondary},
  checkedDisabled: {backgroundColor: Colors.special.bg.disabled, borderColor: Colors.special.bg.disabled},
  uncheckedDisabled: {backgroundColor: Colors.special.bg.disabled, borderColor: Colors.border.neutralSecondary},
};

const CheckBoxContentStyles: Record<BinarySwitchStateName, {color: string}> = {
  checkedEnabled: {color: Colors.content.primaryInverted},
  uncheckedEnabled: {color: Colors.special.nulled},
  checkedDisabled: {color: Colors.content.tertiary},
  uncheckedDisabled: {color: Colors.special.bg.disabled},
};

const BaseCheckBoxContainerStyles: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 4,
  borderWidth: 2,
  padding: 2,
};

const switchAnimationConfig = {duration: BINARY_SWITCH_DEFAULT_ANIMATION_DURATION};

export const CheckBox = memo(function CheckBox({style, ...props}: BinarySwitchProps): ReactNode {
  const {value, disabled} = props;
  const state = getBinarySwitchState({hasValue: value, isDisabled: disabled});
  const backgroundColor = useDynamicColor(CheckBoxContainerStyles[state].backgroundColor);
  const borderColor = useDynamicColor(CheckBoxContainerStyles[state].borderColor);
  const checkColor = useDynamicColor(CheckBoxContentStyles[state].color);
  const boxStyle = useAnimatedStyle(
    () => ({
      ...BaseCheckBoxContainerStyles,
      backgroundColor: withTiming(backgroundColor, switchAnimationConfig),
      borderColor: withTiming(borderColor, switchAnimationConfig),
    }),
    [backgroundColor, borderColor],
  );
  const checkStyle = useAnimatedStyle(() => ({opacity: withTiming(value ? 1 : 0, switchAnimationConfig)}), [value]);
  return (
    <BinarySwitchPressable accessibilityRole="checkbox" touchExtension={12} {...props}>
      <Animated.View style={[style, boxStyle]}>
        <Animated.View style={checkStyle}>
          <Icon name="check-strong" size={16} color={checkColor} />
        </Animated.View>
      </Animated.View>
    </BinarySwitchPressable>
  );
});
