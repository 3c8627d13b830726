import {nativeAppearance} from '../../platform/nativeAppearance';
import {synchronousStorage} from '../../platform/synchronousStorage';

export type ColorScheme = 'light' | 'dark';
type ThemeChoice = ColorScheme | 'system';

const key = 'uikit.theme';
let activeTheme: ColorScheme | undefined;

export function setAndroidThemeStorage(scheme: ColorScheme | undefined): void {
  synchronousStorage.set(key, scheme ?? 'system');
}

export function getRawAndroidThemeValue(): ThemeChoice | undefined {
  return synchronousStorage.get(key) as ThemeChoice | undefined;
}

/** Returns the theme that was determined on the first call, because the colors can't change until the app restarts. */
export function getAndroidTheme(): ColorScheme {
  if (!activeTheme) {
    const choice =
      getRawAndroidThemeValue() === 'system' ? nativeAppearance.getColorScheme() : getRawAndroidThemeValue();
    activeTheme = choice === 'dark' ? 'dark' : 'light';
  }
  return activeTheme;
}
