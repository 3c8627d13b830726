export const ICON_SIZE = 48;
/** Kept free between a resting button and the edges of the safe area. */
export const ICON_PADDING = 16;
