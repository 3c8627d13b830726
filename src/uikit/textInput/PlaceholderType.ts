export const PlaceholderType = {
  /** Stands in place of the text and gives way to it. */
  native: 'native',
  /** Floats above the text as its label once there is text or focus. */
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
