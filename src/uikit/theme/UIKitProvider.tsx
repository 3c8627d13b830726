import {type ReactNode, useLayoutEffect, useMemo} from 'react';

import {nativeAppearance} from '../../platform/nativeAppearance';
import {type ColorScheme, getAndroidTheme, setAndroidThemeStorage} from './themeStore';
import {type UIKitContextValue, UIKitProviderRootContext} from './UIKitProviderRootContext';

interface UIKitProviderProps {
  children: ReactNode;
  enableAndroidDarkMode?: boolean;
  /**
   * Color scheme that the user has chosen. If undefined, the app follows the device. A new choice takes effect when the
   * app restarts.
   */
  colorScheme?: ColorScheme;
  /** Has no effect. */
  injectCSS?: boolean;
}

export function UIKitProvider({children, enableAndroidDarkMode, colorScheme}: UIKitProviderProps) {
  useLayoutEffect(() => {
    if (!enableAndroidDarkMode) return;
    nativeAppearance.setColorScheme(colorScheme);
    setAndroidThemeStorage(colorScheme);
  }, [enableAndroidDarkMode, colorScheme]);
  const context = useMemo<UIKitContextValue>(
    () => ({colorScheme: enableAndroidDarkMode ? getAndroidTheme() : 'light'}),
    [enableAndroidDarkMode],
  );
  return <UIKitProviderRootContext value={context}>{children}</UIKitProviderRootContext>;
}
