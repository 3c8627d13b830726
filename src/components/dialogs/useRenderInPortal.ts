import {type ReactElement, useLayoutEffect, useRef} from 'react';

import {useUnmount} from '../../utils/hooks/useUnmount';
import {usePortal} from './PortalContext';

/** Shows an element on top of all screens until it becomes null or the component unmounts. */
export function useRenderInPortal(element: ReactElement | null): void {
  const portal = usePortal();
  const shown = useRef<ReactElement>(null);
  // An effect would remove a closed dialog one render later. A second press on its button only waits for the next render,
  // and would still reach it.
  useLayoutEffect(() => {
    if (element === shown.current) return;
    if (element) portal.set(element, shown.current ?? undefined);
    else if (shown.current) portal.remove(shown.current);
    shown.current = element;
  }, [element, portal]);
  useUnmount(() => {
    if (shown.current) portal.remove(shown.current);
  });
}
