let count = 0;
const listeners = new Set<() => void>();

/**
 * Counts how often a screen, a dialog, the menu or another layer has opened or closed. `DoubleTapGuard` uses the count
 * to ignore the second tap of a double tap if the first tap has opened or closed a layer.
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
