/* eslint-disable @typescript-eslint/no-require-imports -- a fallback is loaded only where the platform lacks the service */
import {localeData} from './localeData';
import type {LocaleServices} from './localeServices.types';

// The phone's engine writes dates and numbers itself, by the data of the system.
export const localeServices: LocaleServices = {
  load() {
    // The later fallbacks need the earlier ones. The libraries' own tests cost more than the fallbacks.
    if (!('Locale' in Intl)) require('@formatjs/intl-locale/polyfill-force');
    if (!('PluralRules' in Intl)) require('@formatjs/intl-pluralrules/polyfill-force');
    if (!('RelativeTimeFormat' in Intl)) require('@formatjs/intl-relativetimeformat/polyfill-force');
    localeData.en?.();
  },
  loadLocale(locale) {
    localeData[locale.split('-')[0]!]?.();
  },
};
