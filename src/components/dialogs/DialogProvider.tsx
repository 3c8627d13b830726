import {type ReactNode, useMemo, useState} from 'react';

import {DialogContext, type DialogEntry} from './DialogContext';
import {useRenderInPortal} from './useRenderInPortal';

const withoutDialogEntry = (stack: DialogEntry[], id: string) => stack.filter(entry => entry.id !== id);

/** Keeps track of all open dialogs and shows only the newest. */
export function DialogProvider({children}: {children?: ReactNode}) {
  const [stack, setStack] = useState<DialogEntry[]>([]);

  const actions = useMemo(
    () => ({
      show: (entry: DialogEntry) => setStack(entries => [entry, ...withoutDialogEntry(entries, entry.id)]),
      close: (id: string) => setStack(entries => withoutDialogEntry(entries, id)),
    }),
    [],
  );

  const [shownEntry, setShownEntry] = useState<DialogEntry>();
  const latestEntry = stack.at(0);
  // If the visible dialog is shown again, keep the existing element.
  if (latestEntry?.id !== shownEntry?.id) setShownEntry(latestEntry);
  useRenderInPortal(shownEntry?.element ?? null);

  return <DialogContext.Provider value={actions}>{children}</DialogContext.Provider>;
}
