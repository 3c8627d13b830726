import {navigationRef} from '../../app/navigation/navigationRef';

let count = 0;
const listeners = new Set<() => void>();

/** Counts how often a screen, a modal layer or the menu has opened or closed. */
export const topLayerChangeCounter = {
  getCount: () => count,
  add(): void {
    count++;
    listeners.forEach(listener => listener());
  },
  watch(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

navigationRef.addListener('state', topLayerChangeCounter.add);
