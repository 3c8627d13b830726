import isPlainObject from 'lodash/isPlainObject';
import merge from 'lodash/merge';
import type {Store} from 'redux';

import {retryRequest} from '../../utils/retryRequest';
import {createFlagsStoreBindings, type FlagsStoreBindings} from './createFlagsStoreBindings';

export const SyncOptions = {
  AUTH_ONLY: 'auth_only',
  NO_AUTH_ONLY: 'no_auth_only',
  ALL: 'all',
} as const;
export type SyncOptions = (typeof SyncOptions)[keyof typeof SyncOptions];

/** Flags in a server response. The server may omit any groups or flags. */
export type PartialFlags<Flags> = {[Group in keyof Flags]?: Partial<Flags[Group]>};

export interface FlagsApi<Flags> {
  fetchAuthFlags(): Promise<{parameters: PartialFlags<Flags>}>;
  fetchNoAuthFlags(): Promise<{parameters: PartialFlags<Flags>}>;
}

interface FlagsServiceInitParams<Flags> {
  store: Store;
  apiClient: {flags?: FlagsApi<Flags>};
}

interface FlagsSyncOptions {
  flagsToSync: SyncOptions;
  shouldResetPreviouslyFetchedFlags: boolean;
}

type FlagsListener<Flags> = (flags: Flags) => void;

/** Stores the current feature flags. `syncFlags` fetches them from the server and then notifies the listeners. */
export class Service<Flags extends object> {
  private apiClient: FlagsServiceInitParams<Flags>['apiClient'] = {};
  private store?: Store;
  private readonly subscriptions = new Set<FlagsListener<Flags>>();
  private flags: Flags;
  /**
   * True if the next successful sync must reset the flags to their defaults first. Stays true if the sync that
   * requested the reset fails.
   */
  private isResetPending = false;

  constructor(private readonly defaultFlags: Flags) {
    this.flags = defaultFlags;
  }

  init({store, apiClient}: FlagsServiceInitParams<Flags>): void {
    this.store = store;
    this.apiClient = apiClient;
  }

  getStore(): Store | undefined {
    return this.store;
  }

  async syncFlags(
    {flagsToSync, shouldResetPreviouslyFetchedFlags}: FlagsSyncOptions = {
      flagsToSync: SyncOptions.ALL,
      shouldResetPreviouslyFetchedFlags: false,
    },
  ): Promise<void> {
    const tryToFetch = () => {
      // Set this again for each retry, because another sync may have succeeded and cleared it in the meantime.
      this.isResetPending ||= shouldResetPreviouslyFetchedFlags;
      return this.fetchFlags(flagsToSync);
    };
    const fetched = await retryRequest(tryToFetch, {getDelay: () => 0});
    const base = this.isResetPending ? this.defaultFlags : this.flags;
    this.isResetPending = false;
    // Ignore groups that aren't objects. For example, null would remove all flags in the group.
    this.flags = merge(
      {},
      base,
      Object.fromEntries(Object.entries(fetched ?? {}).filter(([, group]) => isPlainObject(group))),
    );
    this.notifyListeners();
  }

  notifyListeners(): void {
    this.subscriptions.forEach(listener => listener(this.getFlags()));
  }

  getFlags(): Flags {
    return this.flags;
  }

  onSync(listener: FlagsListener<Flags>): () => void {
    this.subscriptions.add(listener);
    return () => {
      this.subscriptions.delete(listener);
    };
  }

  static getStoreBindings<Flags extends object>(instance: Service<Flags>): FlagsStoreBindings<Flags> {
    Service.assertInstantiation(instance);
    return createFlagsStoreBindings(instance);
  }

  static assertInit<Flags>({flags}: FlagsServiceInitParams<Flags>['apiClient']): FlagsApi<Flags> {
    if (!flags) throw new Error('[flags-service] It is required to call .init() method for correct operation!');
    return flags;
  }

  static assertInstantiation(instance: unknown): void {
    if (!(instance instanceof Service)) throw new Error('Please provide instance of flags-service');
  }

  private async fetchFlags(flagsToSync: SyncOptions): Promise<PartialFlags<Flags>> {
    const access = Service.assertInit(this.apiClient);
    if (flagsToSync === SyncOptions.AUTH_ONLY) return (await access.fetchAuthFlags()).parameters;
    if (flagsToSync === SyncOptions.NO_AUTH_ONLY) return (await access.fetchNoAuthFlags()).parameters;
    const [withoutAuth, withAuth] = await Promise.all([access.fetchNoAuthFlags(), access.fetchAuthFlags()]);
    return {...withoutAuth.parameters, ...withAuth.parameters};
  }
}
