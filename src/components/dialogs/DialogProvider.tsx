import {type ReactNode, useEffect, useMemo, useRef, useState} from 'react';

import {DialogContext, type DialogEntry} from './DialogContext';
import {usePortal} from './PortalContext';

const withoutDialogEntry = (stack: DialogEntry[], id: string) => stack.filter(entry => entry.id !== id);

/** Keeps track of all open dialogs and shows only the newest. */
export function DialogProvider({children}: {children?: ReactNode}) {
  const portal = usePortal();
  const [stack, setStack] = useState<DialogEntry[]>([]);
  const shownEntry = useRef<DialogEntry>(undefined);

  const actions = useMemo(
    () => ({
      show: (entry: DialogEntry) => setStack(entries => [entry, ...withoutDialogEntry(entries, entry.id)]),
      close: (id: string) => setStack(entries => withoutDialogEntry(entries, id)),
    }),
    [],
  );

  useEffect(() => {
    const latestEntry = stack.at(0);
    // If the visible dialog is shown again, keep the existing element.
    if (latestEntry?.id === shownEntry.current?.id) return;
    if (latestEntry) portal.set(latestEntry.element, shownEntry.current?.element);
    else if (shownEntry.current) portal.remove(shownEntry.current.element);
    shownEntry.current = latestEntry;
  }, [stack, portal]);

  return <DialogContext.Provider value={actions}>{children}</DialogContext.Provider>;
}
