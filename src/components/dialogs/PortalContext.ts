import {createContext, type ReactElement, useContext} from 'react';

interface Portal {
  /** Shows an element on top of all screens. If `replaced` is currently shown, the element takes its place. */
  set(element: ReactElement, replaced?: ReactElement): void;
  remove(element: ReactElement): void;
}

const noopPortal: Portal = {set: () => {}, remove: () => {}};

export const PortalContext = createContext(noopPortal);

export const usePortal = () => useContext(PortalContext);
