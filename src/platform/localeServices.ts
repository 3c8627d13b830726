/* eslint-disable @typescript-eslint/no-require-imports -- a fallback is loaded only where the platform lacks the service */
import {shouldPolyfill as lacksCanonicalLocales} from '@formatjs/intl-getcanonicallocales/should-polyfill';
import {shouldPolyfill as lacksLocale} from '@formatjs/intl-locale/should-polyfill';

import {localeData} from './localeData';
import type {LocaleServices} from './localeServices.types';

export const localeServices: LocaleServices = {
  // Each service needs those before it, and its own test reads them.
  load() {
    if (typeof Intl === 'undefined') Object.assign(globalThis, {Intl: {}});
    if (lacksCanonicalLocales()) require('@formatjs/intl-getcanonicallocales/polyfill-force');
    if (lacksLocale()) require('@formatjs/intl-locale/polyfill-force');
    if (require('@formatjs/intl-pluralrules/should-polyfill').shouldPolyfill()) {
      require('@formatjs/intl-pluralrules/polyfill-force');
      require('@formatjs/intl-pluralrules/locale-data/en');
    }
    if (require('@formatjs/intl-displaynames/should-polyfill').shouldPolyfill()) {
      require('@formatjs/intl-displaynames/polyfill-force');
      require('@formatjs/intl-displaynames/locale-data/en');
    }
    if (require('@formatjs/intl-listformat/should-polyfill').shouldPolyfill()) {
      require('@formatjs/intl-listformat/polyfill-force');
      require('@formatjs/intl-listformat/locale-data/en');
    }
    if (require('@formatjs/intl-relativetimeformat/should-polyfill').shouldPolyfill()) {
      require('@formatjs/intl-relativetimeformat/polyfill-force');
      require('@formatjs/intl-relativetimeformat/locale-data/en');
    }
    if (require('@formatjs/intl-datetimeformat/should-polyfill').shouldPolyfill()) {
      require('@formatjs/intl-datetimeformat/polyfill-force');
      require('@formatjs/intl-datetimeformat/locale-data/en');
      require('@formatjs/intl-datetimeformat/add-all-tz');
    }
    if (require('@formatjs/intl-numberformat/should-polyfill').shouldPolyfill()) {
      require('@formatjs/intl-numberformat/polyfill-force');
      require('@formatjs/intl-numberformat/locale-data/en');
    }
  },
  loadLocale(locale) {
    localeData[locale.split('-')[0]!]?.();
  },
};
