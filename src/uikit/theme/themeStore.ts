import {appearance} from '../../platform/appearance';
import {syncStorage} from '../../platform/syncStorage';

export type ColorScheme = 'light' | 'dark';
type ThemeChoice = ColorScheme | 'system';

const key = 'uikit.theme';
let themeOfThisRun: ColorScheme | undefined;

export function setAndroidThemeStorage(scheme: ColorScheme | undefined): void {
  syncStorage.set(key, scheme ?? 'system');
}

export function getRawAndroidThemeValue(): ThemeChoice | undefined {
  return syncStorage.get(key) as ThemeChoice | undefined;
}

/** Settled at the first call: colours are fixed until the app starts again. */
export function getAndroidTheme(): ColorScheme {
  if (!themeOfThisRun) {
    const choice = getRawAndroidThemeValue() === 'system' ? appearance.getColorScheme() : getRawAndroidThemeValue();
    themeOfThisRun = choice === 'dark' ? 'dark' : 'light';
  }
  return themeOfThisRun;
}
