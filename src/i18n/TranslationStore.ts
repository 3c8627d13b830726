import {intlPolyfills} from '../platform/intlPolyfills';
import {retryRequest} from '../utils/retryRequest';
import {filterUsableMessages} from './filterUsableMessages';
import {flattenMessages, type MessagesById} from './flattenMessages';
import type {MessageCatalogue} from './translations/MessageCatalogue';

interface RemoteTranslationsApi {
  translationsGetTexts(query: {project: string; folder: string; locale: string}): Promise<{texts: unknown}>;
}

export interface TranslationStoreOptions {
  fallbackLocale: string;
  fallbackTranslations: Readonly<Partial<Record<string, MessageCatalogue>>>;
  apiClient: RemoteTranslationsApi;
  project: string;
  folderName: string;
}

/**
 * Provides the messages for each language. Messages from the server override the built-in ones. Messages that exist in
 * neither are shown in English.
 */
export class TranslationStore {
  private readonly fallbackMessages: MessagesById;
  private readonly messagesByLocale = new Map<string, MessagesById>();
  private readonly requestedLocales = new Set<string>();
  private readonly listeners = new Set<() => void>();
  private resolveRemoteLoadingStarted!: () => void;
  private readonly remoteLoadingStarted = new Promise<void>(resolve => {
    this.resolveRemoteLoadingStarted = resolve;
  });

  constructor(private readonly options: TranslationStoreOptions) {
    const {fallbackLocale, fallbackTranslations} = options;
    this.fallbackMessages = flattenMessages(fallbackTranslations[fallbackLocale] ?? {});
  }

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** Returns the same object until translations from the server are added for the locale. */
  getMessages(locale: string): MessagesById {
    let messages = this.messagesByLocale.get(locale);
    if (!messages) {
      // Load the plural rules first, because the translations may need them.
      intlPolyfills.loadLocale(locale);
      const {fallbackLocale, fallbackTranslations} = this.options;
      const builtIn = locale === fallbackLocale ? undefined : fallbackTranslations[locale];
      messages = builtIn ? {...this.fallbackMessages, ...flattenMessages(builtIn)} : this.fallbackMessages;
      this.messagesByLocale.set(locale, messages);
    }
    return messages;
  }

  /**
   * Starts fetching translations from the server. Call this once the app has received its first response, so that the
   * translations don't delay more important requests at startup.
   */
  startRemoteLoading(): void {
    this.resolveRemoteLoadingStarted();
  }

  /** Resolves when the built-in translations are ready. Those from the server are added when they arrive. */
  async setLocale(locale: string): Promise<void> {
    this.getMessages(locale);
    if (this.requestedLocales.has(locale)) return;
    this.requestedLocales.add(locale);
    void this.remoteLoadingStarted.then(() => this.loadRemoteMessages(locale));
  }

  private async loadRemoteMessages(locale: string): Promise<void> {
    const {apiClient, project, folderName: folder} = this.options;
    const fetchMessages = () => apiClient.translationsGetTexts({project, folder, locale});
    const response = await retryRequest(fetchMessages).catch(() => undefined);
    if (!response) {
      // Keep the built-in translations. The next call of `setLocale` sends the request again.
      this.requestedLocales.delete(locale);
      return;
    }
    const usableMessages = filterUsableMessages(response.texts, this.fallbackMessages);
    if (Object.keys(usableMessages).length === 0) return;
    this.messagesByLocale.set(locale, {...this.getMessages(locale), ...usableMessages});
    this.listeners.forEach(listener => listener());
  }
}
