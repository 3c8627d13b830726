import {useAppColorScheme} from '../theme/useAppColorScheme';
import type {DynamicColor} from './DynamicColor';
import {resolveDynamicColor} from './resolveDynamicColor';

export function useDynamicColor<Color extends DynamicColor | undefined>(
  color: Color,
): string | Extract<Color, undefined> {
  const scheme = useAppColorScheme();
  return resolveDynamicColor(color, scheme);
}
