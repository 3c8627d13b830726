/** In a browser the library draws a button around the one that we ask for; the outer one alone takes the keys. */
export const getGestureButtonProps = (accessibilityLabel: string | undefined, isDisabled: boolean) => ({
  accessibilityRole: 'none' as const,
  extraButtonProps: {accessibilityLabel, 'aria-disabled': isDisabled} as object,
});
