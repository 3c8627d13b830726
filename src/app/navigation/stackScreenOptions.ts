/** Every stack of the app changes screens at once and leaves the bar to them. */
export const stackScreenOptions = {
  headerShown: false,
  animation: 'none',
  // In a browser a card would grow with its content, and no list in it would scroll.
  cardStyle: {flex: 1},
} as const;
