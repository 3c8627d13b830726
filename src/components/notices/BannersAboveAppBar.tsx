import {createContext, type ReactNode} from 'react';

/** True where a banner has a place of its own, below the system's bar. */
export const IsAboveAppBarContext = createContext(false);

/** Holds the banners of a screen with an app bar, which moves down while one shows and stays in reach. */
export const BannersAboveAppBar = ({children}: {children: ReactNode}) => (
  <IsAboveAppBarContext.Provider value>{children}</IsAboveAppBarContext.Provider>
);
