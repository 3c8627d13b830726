import type {ColorScheme} from '../theme/themeStore';

/** A colour text, or one for each scheme. */
export type DynamicColor = string | {dynamic: Record<ColorScheme, string>};
