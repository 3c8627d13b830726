/** Names a button of the gesture library. */
export const getGestureButtonProps = (accessibilityLabel: string | undefined, _isDisabled: boolean) => ({
  accessibilityRole: 'button' as const,
  accessibilityLabel,
});
