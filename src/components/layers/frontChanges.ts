import {navigationRef} from '../../app/navigation/navigationRef';

let count = 0;
const watchers = new Set<() => void>();

/** Counts how often something else came to the front: a screen, a layer, the menu, or what one of them had covered. */
export const frontChanges = {
  getCount: () => count,
  add(): void {
    count++;
    watchers.forEach(watcher => watcher());
  },
  watch(watcher: () => void): () => void {
    watchers.add(watcher);
    return () => watchers.delete(watcher);
  },
};

navigationRef.addListener('state', frontChanges.add);
