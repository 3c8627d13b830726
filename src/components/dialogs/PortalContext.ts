import {createContext, type ReactElement, useContext} from 'react';

interface Portal {
  /** Puts an element above every screen, in the place of `replaced` where that one is drawn. */
  set(element: ReactElement, replaced?: ReactElement): void;
  remove(element: ReactElement): void;
}

const noopPortal: Portal = {set: () => {}, remove: () => {}};

export const PortalContext = createContext(noopPortal);

export const usePortal = () => useContext(PortalContext);
