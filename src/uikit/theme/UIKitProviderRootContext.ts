import {createContext} from 'react';

import type {ColorScheme} from './themeStore';

export interface UIKitContext {
  colorScheme: ColorScheme;
}

export const UIKitProviderRootContext = createContext<UIKitContext>({colorScheme: 'light'});
