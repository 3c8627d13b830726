/** Height of the bar below the status bar. */
export const STICKY_HEADER_HEIGHT = 56;
