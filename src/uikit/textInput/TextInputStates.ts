export const TextInputStates = {
  blurred: 'blurred',
  focused: 'focused',
  disabled: 'disabled',
  error: 'error',
} as const;
export type TextInputState = keyof typeof TextInputStates;

type TextInputFlags = {isFocused?: boolean; isDisabled?: boolean; hasError?: boolean};

export function getTextInputState({isFocused, isDisabled, hasError}: TextInputFlags): TextInputState {
  if (isDisabled) return TextInputStates.disabled;
  if (hasError) return TextInputStates.error;
  return isFocused ? TextInputStates.focused : TextInputStates.blurred;
}
