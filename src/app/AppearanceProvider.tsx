import type {ReactNode} from 'react';
import {useSelector} from 'react-redux';

import {selectUserPreferredAppearance} from '../rdx/appTheme/selectors';
import {UIKitProvider, useAndroidThemeNeedsRestartHandler} from '../uikit';
import {isReloadPrevented} from '../utils/hooks/usePreventReload';
import {navigationService} from './navigation/navigationService';
import {reloadApp} from './reloadApp';

/** What was scanned, or typed on a screen above, would be gone. The next return asks again. */
const reloadAppIfNothingIsLost = () => {
  if (navigationService.isAtFirstScreen() && !isReloadPrevented()) void reloadApp();
};

/** Draws its children in the colours of the user's choice. */
export function AppearanceProvider({children}: {children: ReactNode}) {
  const appearance = useSelector(selectUserPreferredAppearance);
  useAndroidThemeNeedsRestartHandler(reloadAppIfNothingIsLost);
  return (
    <UIKitProvider enableAndroidDarkMode colorScheme={appearance}>
      {children}
    </UIKitProvider>
  );
}
