/** Color scheme of an app bar. */
export const Accent = {DARK: 0, LIGHT: 1} as const;
export type Accent = (typeof Accent)[keyof typeof Accent];

/** Background of dark screens, in both themes. Content on it is always white. */
export const DARK_SCREEN_BACKGROUND_COLOR = 'rgba(14, 16, 16, 1)';
