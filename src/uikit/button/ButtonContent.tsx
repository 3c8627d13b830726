import {isValidElement, type ReactNode} from 'react';
import {type StyleProp, type TextStyle, useWindowDimensions} from 'react-native';

import {Icon, type IconName} from '../icon/Icon';
import {Spinner} from '../spinner/Spinner';
import {AnimationInjector} from '../stateAnimation/AnimationInjector';
import {ButtonAnimationType, type ButtonAnimationTypeName} from '../stateAnimation/ButtonAnimationType';
import {ButtonInstantTransitions, type ButtonState, ButtonStates} from '../stateAnimation/ButtonStates';
import {type StateStyleMap} from '../stateAnimation/transitions';
import {Text, type TextProps} from '../text/Text';

const BaseButtonTextStyle: TextStyle = {marginHorizontal: 8, flex: -1};
const CenteredTextButtonStyle: TextStyle = {textAlign: 'center'};
const TextWithIconPadding: TextStyle = {paddingRight: 4};

const DEFAULT_SPINNER_SIZE = 24;

type ButtonContentIconProps = {
  iconName: IconName;
  size?: number;
  color?: string;
  isAnimated: boolean;
  textProps?: TextProps;
  style?: StyleProp<TextStyle>;
};

/** If `color` is undefined, the icon has the color of the surrounding text, even while that color is being animated. */
function ButtonContentIcon({iconName, size, color, isAnimated, textProps, style}: ButtonContentIconProps): ReactNode {
  return (
    <Text
      animated={isAnimated}
      noDefaults
      allowFontScaling={textProps?.allowFontScaling}
      maxFontSizeMultiplier={textProps?.maxFontSizeMultiplier}
      style={style}
    >
      <Icon name={iconName || 'none'} size={size} color={color} />
    </Text>
  );
}

type ButtonContentTextProps = Pick<TextProps, 'intlId' | 'intlValues' | 'children' | 'style'> & {
  isAnimated: boolean;
  textProps?: TextProps;
};

function ButtonContentText({isAnimated, textProps, ...labelProps}: ButtonContentTextProps): ReactNode {
  return <Text {...textProps} animated={isAnimated} noDefaults {...labelProps} />;
}

type ButtonContentProps = Pick<TextProps, 'intlId' | 'intlValues'> & {
  animationType: ButtonAnimationTypeName;
  buttonState: ButtonState;
  iconName?: IconName;
  iconSize?: number;
  textStyles: StateStyleMap<ButtonState, TextStyle>;
  textProps?: TextProps;
  children?: ReactNode;
};

export function ButtonContent({
  animationType,
  buttonState,
  iconName,
  iconSize,
  intlId,
  intlValues,
  textStyles,
  textProps,
  children,
}: ButtonContentProps): ReactNode {
  const {fontScale} = useWindowDimensions();
  const isAnimated = animationType === ButtonAnimationType.zelvo;
  const textStyle = textStyles[buttonState];
  const textColor = textStyle.color as string | undefined;

  if (buttonState === ButtonStates.pending) {
    const size = textStyle.lineHeight || DEFAULT_SPINNER_SIZE;
    const scale = textProps?.allowFontScaling === false ? 1 : fontScale;
    return <Spinner size={size * scale} color={textColor} />;
  }

  const hasIcon = iconName !== undefined && iconName !== null;
  const hasText = typeof children === 'string' || !!intlId;
  if (!hasIcon && !hasText) return isValidElement(children) ? children : null;

  const plainStyle = isAnimated ? undefined : textStyle;
  const icon = hasIcon && (
    <ButtonContentIcon
      key="icon"
      iconName={iconName}
      size={iconSize ?? textStyle.lineHeight}
      color={isAnimated ? undefined : textColor}
      isAnimated={isAnimated}
      textProps={textProps}
      style={plainStyle}
    />
  );
  const label = hasText && (
    <ButtonContentText
      key="label"
      intlId={intlId}
      intlValues={intlValues}
      isAnimated={isAnimated}
      textProps={textProps}
      style={[!hasIcon && CenteredTextButtonStyle, BaseButtonTextStyle, plainStyle, hasIcon && TextWithIconPadding]}
    >
      {children}
    </ButtonContentText>
  );
  if (!isAnimated) {
    return (
      <>
        {icon}
        {label}
      </>
    );
  }
  return (
    <AnimationInjector
      animationState={buttonState}
      animationStyles={textStyles}
      instantTransitions={ButtonInstantTransitions}
    >
      {icon}
      {label}
    </AnimationInjector>
  );
}
