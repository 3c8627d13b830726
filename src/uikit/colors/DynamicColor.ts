import type {ColorScheme} from '../theme/themeStore';

/** A single color, or one for each color scheme. */
export type DynamicColor = string | {dynamic: Record<ColorScheme, string>};
