/**
 * In browsers, the gesture library wraps the touchable in another button. Only the outer button handles keyboard input,
 * so it needs the label.
 */
export const getTouchableAccessibilityProps = (accessibilityLabel: string | undefined, isDisabled: boolean) => ({
  accessibilityRole: 'none' as const,
  extraButtonProps: {accessibilityLabel, 'aria-disabled': isDisabled} as object,
});
