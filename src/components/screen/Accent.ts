/** The look of an app bar's content. */
export const Accent = {DARK: 0, LIGHT: 1} as const;
export type Accent = (typeof Accent)[keyof typeof Accent];

/** What stands on a dark frame is white in both themes. */
export const DARK_BACKGROUND_COLOR = 'rgba(14, 16, 16, 1)';
