import type {CreateSyncStorage} from './syncStorage.types';

/** In the browser, all stores share `localStorage`, so their keys must differ. */
export const createSyncStorage: CreateSyncStorage = () => ({
  get: key => localStorage.getItem(key) ?? undefined,
  set: (key, value) => localStorage.setItem(key, value),
});

export const syncStorage = createSyncStorage();
