/** Height of the header bar, excluding the status bar. */
export const STICKY_HEADER_HEIGHT = 56;
