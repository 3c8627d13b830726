export {Button, type ButtonProps} from './button/Button';
export {ButtonSizes, type ButtonSizeName} from './button/ButtonSizes';
export {ButtonStyles, type ButtonStyleName} from './button/ButtonStyles';
export {ButtonTypes, type ButtonTypeName} from './button/ButtonTypes';
export {Chip} from './chip/Chip';
export {emojiRegex, getStartsOrEndsWithEmoji, removeEmojis} from './chip/emoji';
export {Colors} from './colors/Colors';
export {type ElevationStyleName, ElevationStyles} from './colors/ElevationStyles';
export {getColorCSS} from './colors/getColorCSS';
export type {
  PositionlessTextStyle,
  PositionlessViewStyle,
  PositionStyle,
  TextStyleWithColorOverride,
  ViewStyleWithColorOverride,
} from './colors/styleTypes';
export {TextColors} from './colors/TextColors';
export {useDynamicColor} from './colors/useDynamicColor';
export {webCSS} from './colors/webCSS';
export {useSpinnerLabel} from './button/useSpinnerLabel';
export {getHitSlop} from './helpers/getHitSlop';
export {useIntlMessage} from './helpers/useIntlMessage';
export {useLayoutSize} from './helpers/useLayoutSize';
export {Icon, type IconName, type IconProps} from './icon/Icon';
export {Image, type ImageProps, type ImageStyle} from './image/Image';
export {ImageCache, ImagePriority, ImageResizeMode} from './image/imageOptions';
export {type ImageSource} from './image/imageSource';
export {InfoBox, type InfoBoxType} from './infoBox/InfoBox';
export {ListItem} from './listItem/ListItem';
export {SnackBar, type SnackBarProps} from './snackBar/SnackBar';
export {ActivityBar, type ActivityBarProps} from './spinner/ActivityBar';
export {AnimatedImage, type AnimatedImageProps} from './spinner/AnimatedImage';
export {Spinner, type SpinnerProps} from './spinner/Spinner';
export {AnimationInjector, type AnimationInjectorProps} from './stateAnimation/AnimationInjector';
export {ButtonAnimationType} from './stateAnimation/ButtonAnimationType';
export {type AnimationConfig} from './stateAnimation/stateAnimation';
export {type BinarySwitchProps} from './switches/BinarySwitchPressable';
export {CheckBox} from './switches/CheckBox';
export {RadioButton} from './switches/RadioButton';
export {Toggle} from './switches/Toggle';
export {FontFaces} from './text/FontFaces';
export {type FontSizeName, type FontTypeName, FontTypes} from './text/FontTypes';
export {type IntlValuesMap, type PrimitiveIntlValuesMap, Text, type TextProps} from './text/Text';
export {PlaceholderType} from './textInput/PlaceholderType';
export {PlainTextInput, type PlainTextInputProps, type PlainTextInputRef} from './textInput/PlainTextInput';
export {TextInput, type TextInputProps, type TextInputRef} from './textInput/TextInput';
export {TextInputSizes, type TextInputSizeName} from './textInput/TextInputSizes';
export {UIKitProvider} from './theme/UIKitProvider';
export {useAndroidThemeNeedsRestartHandler} from './theme/useAndroidThemeNeedsRestartHandler';
export {useAppColorScheme} from './theme/useAppColorScheme';
export {useUIKitContext} from './theme/useUIKitContext';
