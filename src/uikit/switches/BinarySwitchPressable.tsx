import type {ReactNode} from 'react';
import {type PressableProps, type StyleProp, type ViewStyle} from 'react-native';

import {getHitSlop} from '../helpers/getHitSlop';
import {Pressable} from '../press/touchables';
import {getAccessibilityState} from './BinarySwitchState';

export const BINARY_SWITCH_DEFAULT_ANIMATION_DURATION = 200;

export type BinarySwitchProps = Omit<PressableProps, 'style' | 'children'> & {
  /** Controlled value. A press doesn't change it, but calls `onValueChange` with the opposite value. */
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  /** Style of the visible part of the control. */
  style?: StyleProp<ViewStyle>;
};

type BinarySwitchPressableProps = Omit<BinarySwitchProps, 'style'> & {
  touchExtension: number;
  children: ReactNode;
};

/** Pressable part of all switches. If the caller passes `onPress`, a tap calls that instead of `onValueChange`. */
export function BinarySwitchPressable({
  value,
  onValueChange,
  touchExtension,
  children,
  ...pressableProps
}: BinarySwitchPressableProps): ReactNode {
  const toggle = () => onValueChange?.(!value);
  return (
    <Pressable
      onPress={toggle}
      onLongPress={toggle}
      {...getAccessibilityState({hasValue: value, isDisabled: pressableProps.disabled})}
      accessible
      hitSlop={getHitSlop(touchExtension)}
      {...pressableProps}
    >
      {children}
    </Pressable>
  );
}
