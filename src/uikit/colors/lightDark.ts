import {getAndroidTheme} from '../theme/themeStore';

export function lightDark(light: string, dark: string): string {
  return getAndroidTheme() === 'dark' ? dark : light;
}
