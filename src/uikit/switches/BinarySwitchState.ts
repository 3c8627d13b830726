export const BinarySwitchState = {
  checkedEnabled: 'checkedEnabled',
  uncheckedEnabled: 'uncheckedEnabled',
  checkedDisabled: 'checkedDisabled',
  uncheckedDisabled: 'uncheckedDisabled',
} as const;
export type BinarySwitchStateName = keyof typeof BinarySwitchState;

type SwitchFlags = {hasValue?: boolean | null; isDisabled?: boolean | null};

export function getBinarySwitchState({hasValue, isDisabled}: SwitchFlags): BinarySwitchStateName {
  if (isDisabled) return hasValue ? BinarySwitchState.checkedDisabled : BinarySwitchState.uncheckedDisabled;
  return hasValue ? BinarySwitchState.checkedEnabled : BinarySwitchState.uncheckedEnabled;
}

/** Returns `aria-*` props, because they work on phones and in browsers. */
export const getAccessibilityState = ({hasValue, isDisabled}: SwitchFlags) => ({
  'aria-checked': !!hasValue,
  'aria-disabled': !!isDisabled,
});
