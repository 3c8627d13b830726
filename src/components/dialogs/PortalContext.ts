import {createContext, type ReactElement, useContext} from 'react';

interface PortalControls {
  /** Shows an element on top of all screens. If `replaced` is currently shown, the element takes its place. */
  set(element: ReactElement, replaced?: ReactElement): void;
  remove(element: ReactElement): void;
}

const noopPortalControls: PortalControls = {set: () => {}, remove: () => {}};

export const PortalContext = createContext(noopPortalControls);

export const usePortal = () => useContext(PortalContext);
