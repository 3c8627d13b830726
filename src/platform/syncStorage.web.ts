import type {SyncStorage} from './syncStorage.types';

export const syncStorage: SyncStorage = {
  get: key => localStorage.getItem(key) ?? undefined,
  set: (key, value) => localStorage.setItem(key, value),
};
