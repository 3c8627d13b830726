/* eslint-disable @typescript-eslint/no-require-imports -- load a language's data only when it's selected */

/** Functions that load a language's data for the Intl polyfills, keyed by language code. */
export const localeDataLoaders: Partial<Record<string, () => void>> = {
  ar: () => {
    require('@formatjs/intl-pluralrules/locale-data/ar');
    require('@formatjs/intl-relativetimeformat/locale-data/ar');
  },
  az: () => {
    require('@formatjs/intl-pluralrules/locale-data/az');
    require('@formatjs/intl-relativetimeformat/locale-data/az');
  },
  be: () => {
    require('@formatjs/intl-pluralrules/locale-data/be');
    require('@formatjs/intl-relativetimeformat/locale-data/be');
  },
  cs: () => {
    require('@formatjs/intl-pluralrules/locale-data/cs');
    require('@formatjs/intl-relativetimeformat/locale-data/cs');
  },
  da: () => {
    require('@formatjs/intl-pluralrules/locale-data/da');
    require('@formatjs/intl-relativetimeformat/locale-data/da');
  },
  de: () => {
    require('@formatjs/intl-pluralrules/locale-data/de');
    require('@formatjs/intl-relativetimeformat/locale-data/de');
  },
  en: () => {
    require('@formatjs/intl-pluralrules/locale-data/en');
    require('@formatjs/intl-relativetimeformat/locale-data/en');
  },
  es: () => {
    require('@formatjs/intl-pluralrules/locale-data/es');
    require('@formatjs/intl-relativetimeformat/locale-data/es');
    require('@formatjs/intl-relativetimeformat/locale-data/es-MX');
  },
  et: () => {
    require('@formatjs/intl-pluralrules/locale-data/et');
    require('@formatjs/intl-relativetimeformat/locale-data/et');
  },
  fr: () => {
    require('@formatjs/intl-pluralrules/locale-data/fr');
    require('@formatjs/intl-relativetimeformat/locale-data/fr');
  },
  hr: () => {
    require('@formatjs/intl-pluralrules/locale-data/hr');
    require('@formatjs/intl-relativetimeformat/locale-data/hr');
  },
  it: () => {
    require('@formatjs/intl-pluralrules/locale-data/it');
    require('@formatjs/intl-relativetimeformat/locale-data/it');
  },
  ka: () => {
    require('@formatjs/intl-pluralrules/locale-data/ka');
    require('@formatjs/intl-relativetimeformat/locale-data/ka');
  },
  kk: () => {
    require('@formatjs/intl-pluralrules/locale-data/kk');
    require('@formatjs/intl-relativetimeformat/locale-data/kk');
  },
  lv: () => {
    require('@formatjs/intl-pluralrules/locale-data/lv');
    require('@formatjs/intl-relativetimeformat/locale-data/lv');
  },
  lt: () => {
    require('@formatjs/intl-pluralrules/locale-data/lt');
    require('@formatjs/intl-relativetimeformat/locale-data/lt');
  },
  hu: () => {
    require('@formatjs/intl-pluralrules/locale-data/hu');
    require('@formatjs/intl-relativetimeformat/locale-data/hu');
  },
  nl: () => {
    require('@formatjs/intl-pluralrules/locale-data/nl');
    require('@formatjs/intl-relativetimeformat/locale-data/nl');
  },
  no: () => {
    require('@formatjs/intl-pluralrules/locale-data/no');
    require('@formatjs/intl-relativetimeformat/locale-data/no');
  },
  fa: () => {
    require('@formatjs/intl-pluralrules/locale-data/fa');
    require('@formatjs/intl-relativetimeformat/locale-data/fa');
  },
  pl: () => {
    require('@formatjs/intl-pluralrules/locale-data/pl');
    require('@formatjs/intl-relativetimeformat/locale-data/pl');
  },
  pt: () => {
    require('@formatjs/intl-pluralrules/locale-data/pt');
    require('@formatjs/intl-relativetimeformat/locale-data/pt');
    // The `pt` data is for Brazil, so load the data for Portugal as well.
    require('@formatjs/intl-pluralrules/locale-data/pt-PT');
    require('@formatjs/intl-relativetimeformat/locale-data/pt-PT');
  },
  ru: () => {
    require('@formatjs/intl-pluralrules/locale-data/ru');
    require('@formatjs/intl-relativetimeformat/locale-data/ru');
  },
  ro: () => {
    require('@formatjs/intl-pluralrules/locale-data/ro');
    require('@formatjs/intl-relativetimeformat/locale-data/ro');
  },
  sk: () => {
    require('@formatjs/intl-pluralrules/locale-data/sk');
    require('@formatjs/intl-relativetimeformat/locale-data/sk');
  },
  sr: () => {
    require('@formatjs/intl-pluralrules/locale-data/sr');
    require('@formatjs/intl-relativetimeformat/locale-data/sr');
  },
  fi: () => {
    require('@formatjs/intl-pluralrules/locale-data/fi');
    require('@formatjs/intl-relativetimeformat/locale-data/fi');
  },
  sv: () => {
    require('@formatjs/intl-pluralrules/locale-data/sv');
    require('@formatjs/intl-relativetimeformat/locale-data/sv');
  },
  sw: () => {
    require('@formatjs/intl-pluralrules/locale-data/sw');
    require('@formatjs/intl-relativetimeformat/locale-data/sw');
  },
  tr: () => {
    require('@formatjs/intl-pluralrules/locale-data/tr');
    require('@formatjs/intl-relativetimeformat/locale-data/tr');
  },
  uk: () => {
    require('@formatjs/intl-pluralrules/locale-data/uk');
    require('@formatjs/intl-relativetimeformat/locale-data/uk');
  },
};
