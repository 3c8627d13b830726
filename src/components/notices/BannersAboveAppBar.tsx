import {createContext, type ReactNode} from 'react';

/** True if banners have their own space above the app bar, instead of covering the top of the screen. */
export const BannersAboveAppBarContext = createContext(false);

/**
 * Wrap a screen's banners in this to show them above the app bar. While a banner is visible, the app bar moves down, so
 * the banner never covers it.
 */
export const BannersAboveAppBar = ({children}: {children: ReactNode}) => (
  <BannersAboveAppBarContext.Provider value>{children}</BannersAboveAppBarContext.Provider>
);
