export interface LocaleServices {
  /** Adds the Intl services that the platform lacks, with the data for English. */
  load(): void;
  /** Adds the data for another language. */
  loadLocale(locale: string): void;
}
