import type {TextStyle, ViewStyle} from 'react-native';

import type {DynamicColor} from './DynamicColor';

type WithDynamicColors<Style> = {
  [Key in keyof Style]: Key extends 'color' | `${string}Color` ? Style[Key] | DynamicColor : Style[Key];
};

export type TextStyleWithColorOverride = WithDynamicColors<TextStyle>;
export type ViewStyleWithColorOverride = WithDynamicColors<ViewStyle>;

type PositionStyleKey =
  | 'position'
  | 'top'
  | 'bottom'
  | 'left'
  | 'right'
  | 'start'
  | 'end'
  | 'inset'
  | 'zIndex'
  | 'alignSelf'
  | 'flex'
  | 'flexGrow'
  | 'flexShrink'
  | 'flexBasis'
  | Extract<keyof ViewStyle, `margin${string}`>;

/** Styles that determine a control's position, not its appearance. */
export type PositionStyle = Pick<ViewStyle, PositionStyleKey>;
export type PositionlessViewStyle = Omit<ViewStyle, PositionStyleKey>;
export type PositionlessTextStyle = Omit<TextStyle, PositionStyleKey>;
