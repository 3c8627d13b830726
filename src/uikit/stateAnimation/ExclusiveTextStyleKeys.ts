import {type TextStyle, type ViewStyle} from 'react-native';

export const ExclusiveTextStyleKeys = [
  'color',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'letterSpacing',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
  'textDecorationStyle',
  'textDecorationColor',
  'textShadowColor',
  'textShadowOffset',
  'textShadowRadius',
  'textTransform',
] as const satisfies readonly (keyof TextStyle)[];

const textOnlyStyleKeys = new Set<string>(ExclusiveTextStyleKeys);

/** Splits a style into the part that only text supports and the part for its container. */
export function splitTextStyle(style: TextStyle): {textStyle: TextStyle; containerStyle: ViewStyle} {
  const entries = Object.entries(style);
  return {
    textStyle: Object.fromEntries(entries.filter(([key]) => textOnlyStyleKeys.has(key))),
    containerStyle: Object.fromEntries(entries.filter(([key]) => !textOnlyStyleKeys.has(key))),
  };
}
