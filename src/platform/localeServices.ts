/* eslint-disable @typescript-eslint/no-require-imports -- a fallback is loaded only where the platform lacks the service */
import type * as PluralRulesLibrary from '@formatjs/intl-pluralrules';

import {localeData} from './localeData';
import type {LocaleServices} from './localeServices.types';

// The phone's engine writes dates and numbers itself, by the data of the system, and lacks these.
const polyfillLoaders = {
  PluralRules: () => {
    require('@formatjs/intl-pluralrules/polyfill-force');
    const {PluralRules} = require('@formatjs/intl-pluralrules') as typeof PluralRulesLibrary;
    const addLocaleData = PluralRules.__addLocaleData;
    // The library hands 1.5 to a language's rules as "1.0.5", which is no number.
    PluralRules.__addLocaleData = (...entries) =>
      addLocaleData(
        ...entries.map(({locale, data}) => ({
          locale,
          data: {...data, fn: (n: number | string, ord?: boolean) => data.fn(String(n).replace('.0.', '.'), ord)},
        })),
      );
  },
  RelativeTimeFormat: () => require('@formatjs/intl-relativetimeformat/polyfill-force'),
};

const loadedLanguages = new Set(['en']);
let arePolyfillsLoaded = false;

function loadPolyfills(missingServices: readonly (keyof typeof polyfillLoaders)[]) {
  if (!('Locale' in Intl)) require('@formatjs/intl-locale/polyfill-force');
  // Each takes the place of its stand-in.
  for (const name of missingServices) polyfillLoaders[name]();
  for (const language of loadedLanguages) localeData[language]?.();
  arePolyfillsLoaded = true;
}

export const localeServices: LocaleServices = {
  // The first text with a plural or a relative time loads them: the first screens have none.
  load() {
    // It has all languages of the app, but would look through 800 for each new text with a value.
    for (const service of [Intl.NumberFormat, Intl.DateTimeFormat]) {
      service.supportedLocalesOf = (locales: string | readonly string[]) => [locales].flat();
    }
    const missingServices = (Object.keys(polyfillLoaders) as (keyof typeof polyfillLoaders)[]).filter(
      name => !(name in Intl),
    );
    for (const name of missingServices) {
      // The texts' library keeps the classes that it finds when it starts, so these must do for good.
      const LazyService = function (...options: []) {
        if (!arePolyfillsLoaded) loadPolyfills(missingServices);
        return new Intl[name](...options);
      };
      Object.defineProperty(Intl, name, {configurable: true, value: LazyService});
    }
  },
  loadLocale(locale) {
    const language = locale.split('-')[0]!;
    if (loadedLanguages.has(language)) return;
    loadedLanguages.add(language);
    if (arePolyfillsLoaded) localeData[language]?.();
  },
};
