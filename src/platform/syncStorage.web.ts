import type {CreateSyncStorage} from './syncStorage.types';

/** In the browser, all stores share `localStorage`, so keys must be unique across stores. */
export const createSyncStorage: CreateSyncStorage = () => ({
  get: key => localStorage.getItem(key) ?? undefined,
  set: (key, value) => localStorage.setItem(key, value),
});

export const syncStorage = createSyncStorage();
