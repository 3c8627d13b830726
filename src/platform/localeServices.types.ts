export interface LocaleServices {
  /** Loads what the platform lacks of the Intl services, with the data of English. */
  load(): void;
  /** Adds the data of a language to what was loaded. */
  loadLocale(locale: string): void;
}
