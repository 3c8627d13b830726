import {type ComponentType, type ReactNode} from 'react';
// `Button` itself makes sure that each press sees the result of the previous one.
// eslint-disable-next-line no-restricted-imports
import {Pressable, type PressableProps, type StyleProp, TouchableOpacity, type ViewStyle} from 'react-native';

import {ButtonAnimationType, type ButtonAnimationTypeName} from './ButtonAnimationType';
import {
  GestureNativeFeedbackTouchable,
  GestureTouchableOpacity,
  GestureTouchableWithoutFeedback,
  NativeFeedbackTouchable,
} from './platformTouchables';

export type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  children?: ReactNode;
};

const gestureTouchableByAnimationType = {
  [ButtonAnimationType.opacity]: GestureTouchableOpacity,
  [ButtonAnimationType.native]: GestureNativeFeedbackTouchable,
  [ButtonAnimationType.zelvo]: GestureTouchableWithoutFeedback,
};

const touchableByAnimationType = {
  [ButtonAnimationType.opacity]: TouchableOpacity,
  [ButtonAnimationType.native]: NativeFeedbackTouchable,
  [ButtonAnimationType.zelvo]: Pressable,
};

/** `_isScaleOff` has no effect, because pressed buttons never shrink on Android or in browsers. */
export function getTouchableComponent(
  animationType: ButtonAnimationTypeName,
  isGestureCompatible: boolean,
  _isScaleOff?: boolean,
): ComponentType<TouchableProps> {
  const choice = isGestureCompatible ? gestureTouchableByAnimationType : touchableByAnimationType;
  return (choice[animationType] ?? choice.zelvo) as ComponentType<TouchableProps>;
}
