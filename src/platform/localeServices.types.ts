export interface LocaleServices {
  /** Loads what the platform lacks of the Intl services, with the data of English. */
  load(): void;
}
