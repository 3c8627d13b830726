import {navigationRef} from '../../app/navigation/navigationRef';

let count = 0;
const listeners = new Set<() => void>();

/**
 * Counts how often something has opened or closed on top of the app, such as a screen, a dialog or the menu.
 * `DoubleTapGuard` blocks second taps after each change.
 */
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
