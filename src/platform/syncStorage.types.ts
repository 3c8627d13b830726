/** A small store that answers at once; what is written survives a reload that follows immediately. */
export interface SyncStorage {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
}

/** Makes a store apart from the app's own, which has no id. */
export type CreateSyncStorage = (id?: string) => SyncStorage;
