/* eslint-disable @typescript-eslint/no-require-imports -- load polyfills only if the platform needs them */
import type * as PluralRulesLibrary from '@formatjs/intl-pluralrules';

import type {IntlPolyfills} from './intlPolyfills.types';
import {localeDataLoaders} from './localeData';

// Polyfills for the Intl APIs that Hermes lacks. Hermes can format dates and numbers itself.
const polyfillLoaders = {
  PluralRules: () => {
    require('@formatjs/intl-pluralrules/polyfill-force');
    const {PluralRules} = require('@formatjs/intl-pluralrules') as typeof PluralRulesLibrary;
    const addLocaleData = PluralRules.__addLocaleData;
    // Works around a bug in the library: it passes 1.5 to a language's plural rules as "1.0.5", which isn't a number.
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
  // Each polyfill replaces the lazy wrapper that `load` has added for it.
  for (const name of missingServices) polyfillLoaders[name]();
  for (const language of loadedLanguages) localeDataLoaders[language]?.();
  arePolyfillsLoaded = true;
}

export const intlPolyfills: IntlPolyfills = {
  // To speed up startup, this only adds wrappers. They load the polyfills when the first plural or relative time is
  // formatted. The first screens contain neither.
  load() {
    // Hermes supports all of the app's languages. Without this shortcut, it would search through 800 locales for each
    // new message that contains a value.
    for (const service of [Intl.NumberFormat, Intl.DateTimeFormat]) {
      service.supportedLocalesOf = (locales: string | readonly string[]) => [locales].flat();
    }
    const missingServices = (Object.keys(polyfillLoaders) as (keyof typeof polyfillLoaders)[]).filter(
      name => !(name in Intl),
    );
    for (const name of missingServices) {
      // react-intl keeps a reference to `Intl.RelativeTimeFormat` from startup, so it still calls this wrapper after
      // the polyfill has replaced it.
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
    if (arePolyfillsLoaded) localeDataLoaders[language]?.();
  },
};
