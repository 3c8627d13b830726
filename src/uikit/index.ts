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
export {getHitSlop} from './helpers/getHitSlop';
export {useLayoutSize} from './helpers/useLayoutSize';
export {Icon, type IconName, type IconProps} from './icon/Icon';
export {ActivityBar, type ActivityBarProps} from './spinner/ActivityBar';
export {AnimatedImage, type AnimatedImageProps} from './spinner/AnimatedImage';
export {Spinner, type SpinnerProps} from './spinner/Spinner';
export {FontFaces} from './text/FontFaces';
export {type FontSizeName, type FontTypeName, FontTypes} from './text/FontTypes';
export {type IntlValuesMap, type PrimitiveIntlValuesMap, Text, type TextProps} from './text/Text';
export {UIKitProvider} from './theme/UIKitProvider';
export {useAndroidThemeNeedsRestartHandler} from './theme/useAndroidThemeNeedsRestartHandler';
export {useAppColorScheme} from './theme/useAppColorScheme';
export {useUIKitContext} from './theme/useUIKitContext';
