import type {ColorScheme} from '../theme/themeStore';
import type {DynamicColor} from './DynamicColor';

export function resolveDynamicColor<Color extends DynamicColor | undefined>(
  color: Color,
  scheme: ColorScheme = 'light',
): string | Extract<Color, undefined> {
  return typeof color === 'object' ? color.dynamic[scheme] : (color as string | Extract<Color, undefined>);
}
