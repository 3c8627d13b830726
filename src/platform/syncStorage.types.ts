/** A small synchronous key-value store. Written values survive an immediate reload. */
export interface SyncStorage {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
}

/** Creates a store that is separate from the app's main store, which has no ID. */
export type CreateSyncStorage = (id?: string) => SyncStorage;
