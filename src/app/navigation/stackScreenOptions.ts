/** Options for every stack. Turns off the built-in header, because screens render their own app bar. */
export const stackScreenOptions = {
  headerShown: false,
  animation: 'none',
  // Without this, a screen in the browser grows with its content, and the lists inside don't scroll.
  cardStyle: {flex: 1},
} as const;
