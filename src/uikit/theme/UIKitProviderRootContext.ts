import {createContext} from 'react';

import type {ColorScheme} from './themeStore';

export interface UIKitContextValue {
  colorScheme: ColorScheme;
}

export const UIKitProviderRootContext = createContext<UIKitContextValue>({colorScheme: 'light'});
