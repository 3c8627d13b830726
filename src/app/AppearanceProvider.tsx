import type {ReactNode} from 'react';
import {useSelector} from 'react-redux';

import {selectUserPreferredAppearance} from '../rdx/appTheme/selectors';
import {UIKitProvider, useAndroidThemeNeedsRestartHandler} from '../uikit';
import {isReloadPrevented} from '../utils/preventReload';
import {navigationService} from './navigation/navigationService';
import {reloadApp} from './reloadApp';

/**
 * Reloads the app to apply the device's new color scheme, unless a write request is in flight or the worker would lose
 * something, such as a scanned code, typed text or an unread error. In that case, the app tries again the next time it
 * returns to the foreground.
 */
const reloadAppIfNothingIsLost = () => {
  if (navigationService.isAtFirstScreen() && !isReloadPrevented()) void reloadApp();
};

/** Applies the color scheme that the worker has chosen in the settings. */
export function AppearanceProvider({children}: {children: ReactNode}) {
  const appearance = useSelector(selectUserPreferredAppearance);
  useAndroidThemeNeedsRestartHandler(reloadAppIfNothingIsLost);
  return (
    <UIKitProvider enableAndroidDarkMode colorScheme={appearance}>
      {children}
    </UIKitProvider>
  );
}
