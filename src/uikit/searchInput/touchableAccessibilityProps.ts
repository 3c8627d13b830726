/** Returns the accessibility props for a touchable from the gesture library. */
export const getTouchableAccessibilityProps = (accessibilityLabel: string | undefined, _isDisabled: boolean) => ({
  accessibilityRole: 'button' as const,
  accessibilityLabel,
});
