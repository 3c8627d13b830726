import {createIntlCache} from 'react-intl';

import {intlPolyfills} from '../platform/intlPolyfills';
import {createAppIntl} from './createRemoteIntlProvider';
import {getAvailableLanguages} from './getAvailableLanguages';
import {allTranslations} from './translations/allTranslations';

/** `Intl` classes that Hermes doesn't have on Android. It only has `DateTimeFormat`, `NumberFormat` and `Collator`. */
const intlClassesMissingInHermes = [
  'Locale',
  'PluralRules',
  'RelativeTimeFormat',
  'DisplayNames',
  'ListFormat',
] as const;

const allLocales = [
  ...new Set([...getAvailableLanguages().map(({locale}) => locale), ...Object.keys(allTranslations)]),
];
const moment = Date.UTC(2024, 5, 3, 7, 5);

const messages = {
  plural: '{n, plural, one {# one} two {# two} few {# few} many {# many} other {# other}}',
  percent: '{n, number, percent}',
  unit: '{n, number, ::unit/kilometer}',
  date: '{n, date, medium} {n, time, short}',
};

function formatSamples(locale: string) {
  // Use a new cache. With the app's cache, the second run would reuse the formatters of the first.
  const intl = createAppIntl({locale, messages}, createIntlCache());
  const formatMessage = (id: keyof typeof messages, n: number) => intl.formatMessage({id}, {n});
  return {
    dates: [
      intl.formatDate(moment, {day: 'numeric', month: 'long', year: 'numeric'}),
      intl.formatDate(moment, {month: 'short', hour: 'numeric', minute: 'numeric', hourCycle: 'h23'}),
      formatMessage('date', moment),
    ],
    units: [formatMessage('percent', 0.256), formatMessage('unit', 12_345.6), intl.formatNumber(12_345.6)],
    plurals: [0, 1, 2, 5, 11, 21, 1.5, 12_345].map(n => formatMessage('plural', n)),
    relativeTimes: (['second', 'minute', 'hour', 'day', 'month', 'year'] as const).flatMap(unit =>
      [-21, -2, -1, 0, 1, 5].map(n => intl.formatRelativeTime(n, unit)),
    ),
  };
}

describe('without the Intl features that Android lacks', () => {
  const own = Object.getOwnPropertyDescriptors(Intl);
  const expected = new Map<string, ReturnType<typeof formatSamples>>();

  beforeAll(() => {
    for (const locale of allLocales) expected.set(locale, formatSamples(locale));
    for (const name of intlClassesMissingInHermes) delete (Intl as Partial<typeof Intl>)[name];
    intlPolyfills.load();
  });
  afterAll(() => {
    Object.defineProperties(Intl, own);
  });

  test.each(allLocales)('formats %s the same way', locale => {
    intlPolyfills.loadLocale(locale);
    expect(formatSamples(locale)).toEqual(expected.get(locale));
    expect(Intl.PluralRules).not.toBe(own.PluralRules.value);
  });
});
