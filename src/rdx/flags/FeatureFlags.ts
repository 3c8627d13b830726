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

/** The server sends any part of the flags. */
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

/** Holds the current flags, fetches them when told to, and tells its listeners after every success. */
export class Service<Flags extends object> {
  private apiClient: FlagsServiceInitParams<Flags>['apiClient'] = {};
  private store?: Store;
  private readonly subscriptions = new Set<FlagsListener<Flags>>();
  private flags: Flags;
  /** The answer to a reset may never come; the next one then begins at the defaults. */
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
      // At each try: another sync may have ended meanwhile and kept the old flags.
      this.isResetPending ||= shouldResetPreviouslyFetchedFlags;
      return this.fetchFlags(flagsToSync);
    };
    const fetched = await retryRequest(tryToFetch, {getDelay: () => 0});
    const base = this.isResetPending ? this.defaultFlags : this.flags;
    this.isResetPending = false;
    // Anything but a record in place of a group would take all its flags away.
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
