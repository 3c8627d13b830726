/* eslint-disable @typescript-eslint/no-require-imports -- each language is loaded when it is chosen */

/** What the fallbacks of the Intl services must know of each language, by language code. */
export const localeData: Partial<Record<string, () => void>> = {
  ar: () => {
    require('@formatjs/intl-pluralrules/locale-data/ar');
    require('@formatjs/intl-displaynames/locale-data/ar');
    require('@formatjs/intl-listformat/locale-data/ar');
    require('@formatjs/intl-relativetimeformat/locale-data/ar');
    require('@formatjs/intl-datetimeformat/locale-data/ar');
    require('@formatjs/intl-numberformat/locale-data/ar');
  },
  az: () => {
    require('@formatjs/intl-pluralrules/locale-data/az');
    require('@formatjs/intl-displaynames/locale-data/az');
    require('@formatjs/intl-listformat/locale-data/az');
    require('@formatjs/intl-relativetimeformat/locale-data/az');
    require('@formatjs/intl-datetimeformat/locale-data/az');
    require('@formatjs/intl-numberformat/locale-data/az');
  },
  be: () => {
    require('@formatjs/intl-pluralrules/locale-data/be');
    require('@formatjs/intl-displaynames/locale-data/be');
    require('@formatjs/intl-listformat/locale-data/be');
    require('@formatjs/intl-relativetimeformat/locale-data/be');
    require('@formatjs/intl-datetimeformat/locale-data/be');
    require('@formatjs/intl-numberformat/locale-data/be');
  },
  cs: () => {
    require('@formatjs/intl-pluralrules/locale-data/cs');
    require('@formatjs/intl-displaynames/locale-data/cs');
    require('@formatjs/intl-listformat/locale-data/cs');
    require('@formatjs/intl-relativetimeformat/locale-data/cs');
    require('@formatjs/intl-datetimeformat/locale-data/cs');
    require('@formatjs/intl-numberformat/locale-data/cs');
  },
  da: () => {
    require('@formatjs/intl-pluralrules/locale-data/da');
    require('@formatjs/intl-displaynames/locale-data/da');
    require('@formatjs/intl-listformat/locale-data/da');
    require('@formatjs/intl-relativetimeformat/locale-data/da');
    require('@formatjs/intl-datetimeformat/locale-data/da');
    require('@formatjs/intl-numberformat/locale-data/da');
  },
  de: () => {
    require('@formatjs/intl-pluralrules/locale-data/de');
    require('@formatjs/intl-displaynames/locale-data/de');
    require('@formatjs/intl-listformat/locale-data/de');
    require('@formatjs/intl-relativetimeformat/locale-data/de');
    require('@formatjs/intl-datetimeformat/locale-data/de');
    require('@formatjs/intl-numberformat/locale-data/de');
  },
  es: () => {
    require('@formatjs/intl-pluralrules/locale-data/es');
    require('@formatjs/intl-displaynames/locale-data/es');
    require('@formatjs/intl-listformat/locale-data/es');
    require('@formatjs/intl-relativetimeformat/locale-data/es');
    require('@formatjs/intl-datetimeformat/locale-data/es');
    require('@formatjs/intl-numberformat/locale-data/es');
  },
  et: () => {
    require('@formatjs/intl-pluralrules/locale-data/et');
    require('@formatjs/intl-displaynames/locale-data/et');
    require('@formatjs/intl-listformat/locale-data/et');
    require('@formatjs/intl-relativetimeformat/locale-data/et');
    require('@formatjs/intl-datetimeformat/locale-data/et');
    require('@formatjs/intl-numberformat/locale-data/et');
  },
  fr: () => {
    require('@formatjs/intl-pluralrules/locale-data/fr');
    require('@formatjs/intl-displaynames/locale-data/fr');
    require('@formatjs/intl-listformat/locale-data/fr');
    require('@formatjs/intl-relativetimeformat/locale-data/fr');
    require('@formatjs/intl-datetimeformat/locale-data/fr');
    require('@formatjs/intl-numberformat/locale-data/fr');
  },
  hr: () => {
    require('@formatjs/intl-pluralrules/locale-data/hr');
    require('@formatjs/intl-displaynames/locale-data/hr');
    require('@formatjs/intl-listformat/locale-data/hr');
    require('@formatjs/intl-relativetimeformat/locale-data/hr');
    require('@formatjs/intl-datetimeformat/locale-data/hr');
    require('@formatjs/intl-numberformat/locale-data/hr');
  },
  it: () => {
    require('@formatjs/intl-pluralrules/locale-data/it');
    require('@formatjs/intl-displaynames/locale-data/it');
    require('@formatjs/intl-listformat/locale-data/it');
    require('@formatjs/intl-relativetimeformat/locale-data/it');
    require('@formatjs/intl-datetimeformat/locale-data/it');
    require('@formatjs/intl-numberformat/locale-data/it');
  },
  ka: () => {
    require('@formatjs/intl-pluralrules/locale-data/ka');
    require('@formatjs/intl-displaynames/locale-data/ka');
    require('@formatjs/intl-listformat/locale-data/ka');
    require('@formatjs/intl-relativetimeformat/locale-data/ka');
    require('@formatjs/intl-datetimeformat/locale-data/ka');
    require('@formatjs/intl-numberformat/locale-data/ka');
  },
  kk: () => {
    require('@formatjs/intl-pluralrules/locale-data/kk');
    require('@formatjs/intl-displaynames/locale-data/kk');
    require('@formatjs/intl-listformat/locale-data/kk');
    require('@formatjs/intl-relativetimeformat/locale-data/kk');
    require('@formatjs/intl-datetimeformat/locale-data/kk');
    require('@formatjs/intl-numberformat/locale-data/kk');
  },
  lv: () => {
    require('@formatjs/intl-pluralrules/locale-data/lv');
    require('@formatjs/intl-displaynames/locale-data/lv');
    require('@formatjs/intl-listformat/locale-data/lv');
    require('@formatjs/intl-relativetimeformat/locale-data/lv');
    require('@formatjs/intl-datetimeformat/locale-data/lv');
    require('@formatjs/intl-numberformat/locale-data/lv');
  },
  lt: () => {
    require('@formatjs/intl-pluralrules/locale-data/lt');
    require('@formatjs/intl-displaynames/locale-data/lt');
    require('@formatjs/intl-listformat/locale-data/lt');
    require('@formatjs/intl-relativetimeformat/locale-data/lt');
    require('@formatjs/intl-datetimeformat/locale-data/lt');
    require('@formatjs/intl-numberformat/locale-data/lt');
  },
  hu: () => {
    require('@formatjs/intl-pluralrules/locale-data/hu');
    require('@formatjs/intl-displaynames/locale-data/hu');
    require('@formatjs/intl-listformat/locale-data/hu');
    require('@formatjs/intl-relativetimeformat/locale-data/hu');
    require('@formatjs/intl-datetimeformat/locale-data/hu');
    require('@formatjs/intl-numberformat/locale-data/hu');
  },
  nl: () => {
    require('@formatjs/intl-pluralrules/locale-data/nl');
    require('@formatjs/intl-displaynames/locale-data/nl');
    require('@formatjs/intl-listformat/locale-data/nl');
    require('@formatjs/intl-relativetimeformat/locale-data/nl');
    require('@formatjs/intl-datetimeformat/locale-data/nl');
    require('@formatjs/intl-numberformat/locale-data/nl');
  },
  no: () => {
    require('@formatjs/intl-pluralrules/locale-data/no');
    require('@formatjs/intl-displaynames/locale-data/no');
    require('@formatjs/intl-listformat/locale-data/no');
    require('@formatjs/intl-relativetimeformat/locale-data/no');
    require('@formatjs/intl-datetimeformat/locale-data/no');
    require('@formatjs/intl-numberformat/locale-data/no');
  },
  fa: () => {
    require('@formatjs/intl-pluralrules/locale-data/fa');
    require('@formatjs/intl-displaynames/locale-data/fa');
    require('@formatjs/intl-listformat/locale-data/fa');
    require('@formatjs/intl-relativetimeformat/locale-data/fa');
    require('@formatjs/intl-datetimeformat/locale-data/fa');
    require('@formatjs/intl-numberformat/locale-data/fa');
    // Its first calendar is the Persian one, which the fallback cannot write and refuses.
    const {localeData: dates} = Intl.DateTimeFormat as {localeData?: Record<string, {ca: string[]}>};
    if (dates?.fa) dates.fa.ca = ['gregory'];
  },
  pl: () => {
    require('@formatjs/intl-pluralrules/locale-data/pl');
    require('@formatjs/intl-displaynames/locale-data/pl');
    require('@formatjs/intl-listformat/locale-data/pl');
    require('@formatjs/intl-relativetimeformat/locale-data/pl');
    require('@formatjs/intl-datetimeformat/locale-data/pl');
    require('@formatjs/intl-numberformat/locale-data/pl');
  },
  pt: () => {
    require('@formatjs/intl-pluralrules/locale-data/pt-PT');
    require('@formatjs/intl-displaynames/locale-data/pt-PT');
    require('@formatjs/intl-listformat/locale-data/pt-PT');
    require('@formatjs/intl-relativetimeformat/locale-data/pt-PT');
    require('@formatjs/intl-datetimeformat/locale-data/pt-PT');
    require('@formatjs/intl-numberformat/locale-data/pt-PT');
  },
  ru: () => {
    require('@formatjs/intl-pluralrules/locale-data/ru');
    require('@formatjs/intl-displaynames/locale-data/ru');
    require('@formatjs/intl-listformat/locale-data/ru');
    require('@formatjs/intl-relativetimeformat/locale-data/ru');
    require('@formatjs/intl-datetimeformat/locale-data/ru');
    require('@formatjs/intl-numberformat/locale-data/ru');
  },
  ro: () => {
    require('@formatjs/intl-pluralrules/locale-data/ro');
    require('@formatjs/intl-displaynames/locale-data/ro');
    require('@formatjs/intl-listformat/locale-data/ro');
    require('@formatjs/intl-relativetimeformat/locale-data/ro');
    require('@formatjs/intl-datetimeformat/locale-data/ro');
    require('@formatjs/intl-numberformat/locale-data/ro');
  },
  sk: () => {
    require('@formatjs/intl-pluralrules/locale-data/sk');
    require('@formatjs/intl-displaynames/locale-data/sk');
    require('@formatjs/intl-listformat/locale-data/sk');
    require('@formatjs/intl-relativetimeformat/locale-data/sk');
    require('@formatjs/intl-datetimeformat/locale-data/sk');
    require('@formatjs/intl-numberformat/locale-data/sk');
  },
  sr: () => {
    require('@formatjs/intl-pluralrules/locale-data/sr');
    require('@formatjs/intl-displaynames/locale-data/sr');
    require('@formatjs/intl-listformat/locale-data/sr');
    require('@formatjs/intl-relativetimeformat/locale-data/sr');
    require('@formatjs/intl-datetimeformat/locale-data/sr');
    require('@formatjs/intl-numberformat/locale-data/sr');
  },
  fi: () => {
    require('@formatjs/intl-pluralrules/locale-data/fi');
    require('@formatjs/intl-displaynames/locale-data/fi');
    require('@formatjs/intl-listformat/locale-data/fi');
    require('@formatjs/intl-relativetimeformat/locale-data/fi');
    require('@formatjs/intl-datetimeformat/locale-data/fi');
    require('@formatjs/intl-numberformat/locale-data/fi');
  },
  sv: () => {
    require('@formatjs/intl-pluralrules/locale-data/sv');
    require('@formatjs/intl-displaynames/locale-data/sv');
    require('@formatjs/intl-listformat/locale-data/sv');
    require('@formatjs/intl-relativetimeformat/locale-data/sv');
    require('@formatjs/intl-datetimeformat/locale-data/sv');
    require('@formatjs/intl-numberformat/locale-data/sv');
  },
  sw: () => {
    require('@formatjs/intl-pluralrules/locale-data/sw');
    require('@formatjs/intl-displaynames/locale-data/sw');
    require('@formatjs/intl-listformat/locale-data/sw');
    require('@formatjs/intl-relativetimeformat/locale-data/sw');
    require('@formatjs/intl-datetimeformat/locale-data/sw');
    require('@formatjs/intl-numberformat/locale-data/sw');
  },
  tr: () => {
    require('@formatjs/intl-pluralrules/locale-data/tr');
    require('@formatjs/intl-displaynames/locale-data/tr');
    require('@formatjs/intl-listformat/locale-data/tr');
    require('@formatjs/intl-relativetimeformat/locale-data/tr');
    require('@formatjs/intl-datetimeformat/locale-data/tr');
    require('@formatjs/intl-numberformat/locale-data/tr');
  },
  uk: () => {
    require('@formatjs/intl-pluralrules/locale-data/uk');
    require('@formatjs/intl-displaynames/locale-data/uk');
    require('@formatjs/intl-listformat/locale-data/uk');
    require('@formatjs/intl-relativetimeformat/locale-data/uk');
    require('@formatjs/intl-datetimeformat/locale-data/uk');
    require('@formatjs/intl-numberformat/locale-data/uk');
  },
};
