import type {CreateSynchronousStorage} from './synchronousStorage.types';

/** In the browser, all stores share `localStorage`, so keys must be unique across stores. */
export const createSynchronousStorage: CreateSynchronousStorage = () => ({
  get: key => localStorage.getItem(key) ?? undefined,
  set: (key, value) => localStorage.setItem(key, value),
});

export const synchronousStorage = createSynchronousStorage();
