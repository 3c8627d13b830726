import type {CreateSyncStorage} from './syncStorage.types';

/** A browser has one store for all; its keys tell whose they are. */
export const createSyncStorage: CreateSyncStorage = () => ({
  get: key => localStorage.getItem(key) ?? undefined,
  set: (key, value) => localStorage.setItem(key, value),
});

export const syncStorage = createSyncStorage();
