import {deviceAppearance} from '../../platform/deviceAppearance';
import {syncStorage} from '../../platform/syncStorage';

export type ColorScheme = 'light' | 'dark';
type ThemeChoice = ColorScheme | 'system';

const key = 'uikit.theme';
let activeTheme: ColorScheme | undefined;

export function setAndroidThemeStorage(scheme: ColorScheme | undefined): void {
  syncStorage.set(key, scheme ?? 'system');
}

export function getRawAndroidThemeValue(): ThemeChoice | undefined {
  return syncStorage.get(key) as ThemeChoice | undefined;
}

/** Returns the theme that was determined on the first call, because the colors can't change until the app restarts. */
export function getAndroidTheme(): ColorScheme {
  if (!activeTheme) {
    const choice =
      getRawAndroidThemeValue() === 'system' ? deviceAppearance.getColorScheme() : getRawAndroidThemeValue();
    activeTheme = choice === 'dark' ? 'dark' : 'light';
  }
  return activeTheme;
}
