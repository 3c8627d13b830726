export const ButtonAnimationType = {
  /** Dims the content while the button is pressed. */
  opacity: 'opacity',
  /** Shows the platform's own feedback, such as a ripple. */
  native: 'native',
  /** Animates between the styles of the button's states. */
  zelvo: 'zelvo',
} as const;
export type ButtonAnimationTypeName = keyof typeof ButtonAnimationType;
