/** Options for every stack. Screens change without an animation and render their own app bar. */
export const stackScreenOptions = {
  headerShown: false,
  animation: 'none',
  // Without this, the card grows with its content in a browser, and the lists inside don't scroll.
  cardStyle: {flex: 1},
} as const;
