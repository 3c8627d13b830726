/** A small synchronous key-value store. Written values survive an immediate reload. */
export interface SyncStorage {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
}

/** Creates a key-value store. Without an ID, it's the app's main store. */
export type CreateSyncStorage = (id?: string) => SyncStorage;
