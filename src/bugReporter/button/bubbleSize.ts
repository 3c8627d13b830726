export const ICON_SIZE = 48;
/** Minimum distance from the edges of the safe area once the button has been released. */
export const ICON_PADDING = 16;
