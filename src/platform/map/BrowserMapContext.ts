import {createContext, useContext} from 'react';

import type {BrowserMap} from './BrowserMap';

export const BrowserMapContext = createContext<BrowserMap | undefined>(undefined);

export function useBrowserMap(): BrowserMap {
  const browserMap = useContext(BrowserMapContext);
  if (!browserMap) throw new Error('Map sources, layers and markers stand inside a MapCanvas');
  return browserMap;
}
