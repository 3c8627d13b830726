export const ButtonAnimationType = {
  /** The content is dimmed while pressed. */
  opacity: 'opacity',
  /** The platform's own feedback, a ripple. */
  native: 'native',
  /** The kit moves between the styles of the states. */
  zelvo: 'zelvo',
} as const;
export type ButtonAnimationTypeName = keyof typeof ButtonAnimationType;
