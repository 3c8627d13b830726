import {localeServices} from '../platform/localeServices';
import {retryRequest} from '../utils/retryRequest';
import {flattenCatalogue, type Texts} from './flattenCatalogue';
import {selectUsableTexts} from './selectUsableTexts';
import type {MessageCatalogue} from './translations/MessageCatalogue';

interface TextsApiClient {
  translationsGetTexts(query: {project: string; folder: string; locale: string}): Promise<{texts: unknown}>;
}

export interface LocaleTextsOptions {
  fallbackLocale: string;
  fallbackTranslations: Readonly<Partial<Record<string, MessageCatalogue>>>;
  apiClient: TextsApiClient;
  project: string;
  folderName: string;
}

/** The texts of every language: English, over it the built-in catalogue, over it what the server sent. */
export class LocaleTexts {
  private readonly fallbackTexts: Texts;
  private readonly texts = new Map<string, Texts>();
  private readonly requested = new Set<string>();
  private readonly listeners = new Set<() => void>();
  private startRemote!: () => void;
  private readonly remoteStarted = new Promise<void>(resolve => {
    this.startRemote = resolve;
  });

  constructor(private readonly options: LocaleTextsOptions) {
    const {fallbackLocale, fallbackTranslations} = options;
    this.fallbackTexts = flattenCatalogue(fallbackTranslations[fallbackLocale] ?? {});
  }

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** The same record until a text of the locale changes. */
  getTexts(locale: string): Texts {
    let texts = this.texts.get(locale);
    if (!texts) {
      // The language's first text may need its plural rules.
      localeServices.loadLocale(locale);
      const {fallbackLocale, fallbackTranslations} = this.options;
      const builtIn = locale === fallbackLocale ? undefined : fallbackTranslations[locale];
      texts = builtIn ? {...this.fallbackTexts, ...flattenCatalogue(builtIn)} : this.fallbackTexts;
      this.texts.set(locale, texts);
    }
    return texts;
  }

  /** From now on the server is asked for texts. Until then the start of the app has the connection to itself. */
  startRemoteTexts(): void {
    this.startRemote();
  }

  /** Done when the locale's built-in texts are in force; those of the server join them when they arrive. */
  async setLocale(locale: string): Promise<void> {
    this.getTexts(locale);
    if (this.requested.has(locale)) return;
    this.requested.add(locale);
    void this.remoteStarted.then(() => this.loadRemoteTexts(locale));
  }

  private async loadRemoteTexts(locale: string): Promise<void> {
    const {apiClient, project, folderName: folder} = this.options;
    const ask = () => apiClient.translationsGetTexts({project, folder, locale});
    const reply = await retryRequest(ask).catch(() => undefined);
    if (!reply) {
      // The built-in texts stay. The next choice of the language asks again.
      this.requested.delete(locale);
      return;
    }
    const usable = selectUsableTexts(reply.texts, this.fallbackTexts);
    if (Object.keys(usable).length === 0) return;
    this.texts.set(locale, {...this.getTexts(locale), ...usable});
    this.listeners.forEach(listener => listener());
  }
}
