import {type ReactNode, useEffect, useMemo, useRef, useState} from 'react';

import {DialogContext, type DialogEntry} from './DialogContext';
import {usePortal} from './PortalContext';

const without = (stack: DialogEntry[], id: string) => stack.filter(entry => entry.id !== id);

/** Keeps every open dialog, newest first, and shows the newest. */
export function DialogProvider({children}: {children?: ReactNode}) {
  const portal = usePortal();
  const [stack, setStack] = useState<DialogEntry[]>([]);
  const shown = useRef<DialogEntry>(undefined);

  const actions = useMemo(
    () => ({
      show: (entry: DialogEntry) => setStack(entries => [entry, ...without(entries, entry.id)]),
      close: (id: string) => setStack(entries => without(entries, id)),
    }),
    [],
  );

  useEffect(() => {
    const newest = stack.at(0);
    // A dialog on screen stays as it is when it is shown again.
    if (newest?.id === shown.current?.id) return;
    if (newest) portal.set(newest.element, shown.current?.element);
    else if (shown.current) portal.remove(shown.current.element);
    shown.current = newest;
  }, [stack, portal]);

  return <DialogContext.Provider value={actions}>{children}</DialogContext.Provider>;
}
