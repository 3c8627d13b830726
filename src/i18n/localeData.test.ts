import {localeServices} from '../platform/localeServices';
import {getAvailableLanguages} from './getAvailableLanguages';
import {allTranslations} from './translations/allTranslations';

// The phone's engine lacks these services.
const missing = [
  'PluralRules',
  'DisplayNames',
  'ListFormat',
  'RelativeTimeFormat',
  'DateTimeFormat',
  'NumberFormat',
] as const;

test('every language that can be chosen or has texts finds its data in the fallback services', () => {
  const own = Object.getOwnPropertyDescriptors(Intl);
  for (const name of missing) delete (Intl as Partial<typeof Intl>)[name];
  localeServices.load();
  try {
    const offered = getAvailableLanguages().map(({locale}) => locale);
    for (const locale of new Set([...offered, ...Object.keys(allTranslations)])) {
      localeServices.loadLocale(locale);
      const language = new Intl.Locale(locale).language;
      for (const name of missing) {
        const Service = Intl[name] as new (locale: string, options: object) => Intl.PluralRules;
        const found = new Service(locale, {type: name === 'DisplayNames' ? 'region' : undefined}).resolvedOptions()
          .locale;
        expect([name, locale, new Intl.Locale(found).language]).toEqual([name, locale, language]);
      }
    }
  } finally {
    Object.defineProperties(Intl, own);
  }
});
