import {createContext, type ReactElement} from 'react';

export interface DialogEntry {
  id: string;
  element: ReactElement;
}

interface DialogStack {
  show(entry: DialogEntry): void;
  close(id: string): void;
}

const noopDialogStack: DialogStack = {show: () => {}, close: () => {}};

export const DialogContext = createContext(noopDialogStack);
