import type {ReactNode} from 'react';
import {useSelector} from 'react-redux';

import {selectUserPreferredAppearance} from '../rdx/appTheme/selectors';
import {UIKitProvider, useAndroidThemeNeedsRestartHandler} from '../uikit';
import {reloadApp} from './reloadApp';

/** Draws its children in the colours of the user's choice. */
export function AppearanceProvider({children}: {children: ReactNode}) {
  const appearance = useSelector(selectUserPreferredAppearance);
  useAndroidThemeNeedsRestartHandler(reloadApp);
  return (
    <UIKitProvider enableAndroidDarkMode colorScheme={appearance}>
      {children}
    </UIKitProvider>
  );
}
