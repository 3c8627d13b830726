/** The look of an app bar's content. */
export const Accent = {DARK: 0, LIGHT: 1} as const;
export type Accent = (typeof Accent)[keyof typeof Accent];
