import {createContext, type ReactElement} from 'react';

export interface DialogEntry {
  id: string;
  element: ReactElement;
}

interface DialogControls {
  show(entry: DialogEntry): void;
  close(id: string): void;
}

const noopDialogControls: DialogControls = {show: () => {}, close: () => {}};

export const DialogContext = createContext(noopDialogControls);
