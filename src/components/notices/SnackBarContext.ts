import {createContext} from 'react';

import type {SnackBarProps} from '../../uikit';

export interface SnackBarControls {
  showSnackBar: (properties: SnackBarProps) => void;
  hideSnackBar: () => void;
}

export const SnackBarContext = createContext<SnackBarControls | null>(null);
