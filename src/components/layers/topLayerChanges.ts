import {navigationRef} from '../../app/navigation/navigationRef';

let count = 0;
const listeners = new Set<() => void>();

/** Counts how often something else came to the front: a screen, a layer, the menu, or what one of them had covered. */
export const topLayerChanges = {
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

navigationRef.addListener('state', topLayerChanges.add);
