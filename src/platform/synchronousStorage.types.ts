/** A small synchronous key-value store. Written values survive an immediate reload. */
export interface SynchronousStorage {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
}

/** Opens the key-value store with the given ID, or the app's main store if there is no ID. */
export type CreateSynchronousStorage = (id?: string) => SynchronousStorage;
