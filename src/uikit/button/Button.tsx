import {memo, type ReactNode, useMemo, useState} from 'react';
import {Animated, type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';

import {usePressAfterRender} from '../../utils/hooks/usePressAfterRender';
import {type IconName} from '../icon/Icon';
import {AnimationInjector} from '../stateAnimation/AnimationInjector';
import {ButtonAnimationType, type ButtonAnimationTypeName} from '../stateAnimation/ButtonAnimationType';
import {ButtonInstantTransitions, type ButtonState, ButtonStates, getButtonState} from '../stateAnimation/ButtonStates';
import {getTouchableComponent, type TouchableProps} from '../stateAnimation/getTouchableComponent';
import {useIsHoverEnabled} from '../stateAnimation/useIsHoverEnabled';
import {type FontTypeName} from '../text/FontTypes';
import {type TextProps} from '../text/Text';
import {ButtonContent} from './ButtonContent';
import {type ButtonTypeName} from './ButtonTypes';
import {getComputedButtonStyles} from './getComputedButtonStyles';
import {useSpinnerLabel} from './useSpinnerLabel';

export type ButtonProps = Omit<TouchableProps, 'style' | 'children'> &
  Pick<TextProps, 'intlId' | 'intlValues'> & {
    type?: ButtonTypeName;
    /** Font for all states, unless `fontTypes` overrides it. */
    fontType?: FontTypeName;
    fontTypes?: Partial<Record<ButtonState, FontTypeName>>;
    animationType?: ButtonAnimationTypeName;
    iconName?: IconName;
    iconSize?: number;
    /** Makes the button look as if it were being pressed. */
    pressed?: boolean;
    /** Shows a spinner instead of the content. The button can still be pressed. */
    pending?: boolean;
    /** Style of the view around the button. Use it for positioning. */
    style?: StyleProp<ViewStyle>;
    /** Style of the content in all states. */
    contentStyle?: StyleProp<TextStyle>;
    contentStyles?: Partial<Record<ButtonState, StyleProp<TextStyle>>>;
    textProps?: TextProps;
    gestureHandlerCompatibleTouchable?: boolean;
    disableScaleOnPress?: boolean;
    children?: ReactNode;
  };

export const Button = memo(function Button({
  type = 'Primary',
  fontType,
  fontTypes,
  animationType = ButtonAnimationType.zelvo,
  iconName,
  iconSize,
  intlId,
  intlValues,
  pressed = false,
  pending = false,
  style,
  contentStyle,
  contentStyles,
  children,
  textProps,
  gestureHandlerCompatibleTouchable = false,
  disableScaleOnPress = false,
  ...touchableProps
}: ButtonProps): ReactNode {
  const press = usePressAfterRender(touchableProps.disabled ? undefined : touchableProps.onPress);
  const [isTouched, setIsTouched] = useState(false);
  const [isHovering, setIsHovering] = useState(false);
  const isHoverEnabled = useIsHoverEnabled();
  const {containerStyles, textStyles} = useMemo(
    () => getComputedButtonStyles(type, fontType, fontTypes, contentStyle, contentStyles),
    [type, fontType, fontTypes, contentStyle, contentStyles],
  );
  const state = getButtonState({
    isPressed: isTouched || pressed,
    isDisabled: touchableProps.disabled,
    isPending: pending,
    isHovering,
  });
  const spinnerLabel = useSpinnerLabel({pending, intlId, intlValues, children});
  const containerStyle = containerStyles[state];
  const Touchable = getTouchableComponent(
    animationType,
    gestureHandlerCompatibleTouchable,
    disableScaleOnPress || !isHoverEnabled,
  );
  const content = (
    <ButtonContent
      animationType={animationType}
      buttonState={state}
      iconName={iconName}
      iconSize={iconSize}
      intlId={intlId}
      intlValues={intlValues}
      textStyles={textStyles}
      textProps={textProps}
    >
      {children}
    </ButtonContent>
  );

  return (
    <View style={style}>
      <Touchable
        onPressIn={() => setIsTouched(true)}
        onPressOut={() => setIsTouched(false)}
        style={{borderRadius: containerStyle.borderRadius}}
        accessibilityRole="button"
        accessibilityLabel={spinnerLabel}
        aria-disabled={state === ButtonStates.disabled}
        aria-busy={state === ButtonStates.pending}
        accessibilityLiveRegion="polite"
        {...(isHoverEnabled && {onHoverIn: () => setIsHovering(true), onHoverOut: () => setIsHovering(false)})}
        {...touchableProps}
        onPress={press}
      >
        {animationType === ButtonAnimationType.zelvo ? (
          <View>
            <AnimationInjector
              animationState={state}
              animationStyles={containerStyles}
              instantTransitions={ButtonInstantTransitions}
            >
              <Animated.View>{content}</Animated.View>
            </AnimationInjector>
          </View>
        ) : (
          <View style={containerStyle}>{content}</View>
        )}
      </Touchable>
    </View>
  );
});
