export const PlaceholderType = {
  /** Disappears as soon as the field has text. */
  native: 'native',
  /** Turns into a label above the text when the field has text or focus. */
  animated: 'animated',
} as const;
export type PlaceholderTypeName = keyof typeof PlaceholderType;

export const PlaceholderStates = {normal: 'normal', shrunk: 'shrunk'} as const;
export type PlaceholderState = keyof typeof PlaceholderStates;

type PlaceholderFlags = {isFocused: boolean; hasText: boolean; placeholderType: PlaceholderTypeName};

export const getPlaceholderState = ({isFocused, hasText, placeholderType}: PlaceholderFlags): PlaceholderState =>
  placeholderType === PlaceholderType.animated && (isFocused || hasText)
    ? PlaceholderStates.shrunk
    : PlaceholderStates.normal;
