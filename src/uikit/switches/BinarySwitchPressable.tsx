import {type ReactNode, useMemo} from 'react';
import {Pressable, type PressableProps, type StyleProp, type ViewStyle} from 'react-native';

import {getHitSlop} from '../helpers/getHitSlop';
import {getAccessibilityState} from './BinarySwitchState';

export const BINARY_SWITCH_DEFAULT_ANIMATION_DURATION = 200;

export type BinarySwitchProps = Omit<PressableProps, 'style' | 'children'> & {
  /** The control shows this value alone; a press asks for the opposite. */
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  /** Style of the visible box. */
  style?: StyleProp<ViewStyle>;
};

type BinarySwitchPressableProps = Omit<BinarySwitchProps, 'style'> & {
  touchExtension: number;
  children: ReactNode;
};

/** What the switches have in common; a caller's own handlers replace the toggling. */
export function BinarySwitchPressable({
  value,
  onValueChange,
  touchExtension,
  children,
  ...pressableProps
}: BinarySwitchPressableProps): ReactNode {
  const {disabled} = pressableProps;
  const accessibilityState = useMemo(
    () => getAccessibilityState({hasValue: value, isDisabled: disabled}),
    [value, disabled],
  );
  const toggle = () => onValueChange?.(!value);
  return (
    <Pressable
      onPress={toggle}
      onLongPress={toggle}
      {...accessibilityState}
      accessible
      hitSlop={getHitSlop(touchExtension)}
      {...pressableProps}
    >
      {children}
    </Pressable>
  );
}
