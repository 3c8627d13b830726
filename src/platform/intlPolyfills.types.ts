export interface IntlPolyfills {
  /** Adds the Intl services that the platform lacks. They only support English until `loadLocale` is called. */
  load(): void;
  /** Adds support for another language to the services that `load` has added. */
  loadLocale(locale: string): void;
}
