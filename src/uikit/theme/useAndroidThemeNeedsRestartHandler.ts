import {useEffect, useRef} from 'react';
import {AppState, useColorScheme} from 'react-native';

import {getAndroidTheme, getRawAndroidThemeValue} from './themeStore';

/**
 * Calls the handler when the app returns to the foreground and its colors don't match the device's color scheme. Does
 * nothing if the user has chosen a color scheme for the app.
 */
export function useAndroidThemeNeedsRestartHandler(handler: () => void): void {
  const deviceScheme = useColorScheme() === 'dark' ? 'dark' : 'light';
  const lastState = useRef<string>(AppState.currentState);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', nextState => {
      const comesBack = /inactive|background/.test(lastState.current) && nextState === 'active';
      lastState.current = nextState;
      if (comesBack && getRawAndroidThemeValue() === 'system' && getAndroidTheme() !== deviceScheme) handler();
    });
    return () => subscription.remove();
  }, [handler, deviceScheme]);
}
