import {localeServices} from '../platform/localeServices';
import {getAvailableLanguages} from './getAvailableLanguages';

// The phone's engine lacks these services.
const missing = [
  'PluralRules',
  'DisplayNames',
  'ListFormat',
  'RelativeTimeFormat',
  'DateTimeFormat',
  'NumberFormat',
] as const;

test('every language that can be chosen finds its data in the fallback services', () => {
  const own = Object.getOwnPropertyDescriptors(Intl);
  for (const name of missing) delete (Intl as Partial<typeof Intl>)[name];
  localeServices.load();
  try {
    for (const {locale} of getAvailableLanguages()) {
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
