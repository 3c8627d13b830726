import {type ComponentType, type ReactNode, useMemo, useSyncExternalStore} from 'react';
import {
  createIntl,
  createIntlCache,
  type IntlConfig,
  type IntlShape,
  RawIntlProvider,
  ReactIntlErrorCode,
} from 'react-intl';

import {crashReporter} from '../utils/crashReporter';
import {isolateBidiText} from './isolateBidiText';
import type {TranslationStore} from './TranslationStore';

const appIntlCache = createIntlCache();
/**
 * Locales that Hermes knows by a different name, keyed by app locale. With an unknown name, Hermes would format dates
 * in the device's language.
 */
const hermesLocaleByAppLocale: Partial<Record<string, string>> = {'az-AZ': 'az', 'no-NO': 'nb-NO', 'sr-CS': 'sr'};
const reported = new Set<string>();

const onError: IntlConfig['onError'] = error => {
  // Ignore missing translations: dialogs pass plain text as message IDs, and some server values have no translation.
  if (error.code === ReactIntlErrorCode.MISSING_TRANSLATION || reported.has(error.message)) return;
  reported.add(error.message);
  crashReporter.captureException(error);
};

/**
 * Creates an `intl` object that returns unknown message IDs unchanged and shows "<" in messages as plain text. In
 * right-to-left languages, it also prevents inserted values from being reordered.
 */
export function createAppIntl(
  config: Pick<IntlConfig, 'locale' | 'messages' | 'textComponent'>,
  cache = appIntlCache,
): IntlShape {
  const intl = createIntl({...config, locale: hermesLocaleByAppLocale[config.locale] ?? config.locale, onError}, cache);
  const isolate = (value: unknown) => (typeof value === 'string' ? isolateBidiText(value, config.locale) : value);
  const formatMessage = ((descriptor, values, options) => {
    if (!descriptor.id) return '';
    const isolatedValues =
      values && Object.fromEntries(Object.entries(values).map(([name, value]) => [name, isolate(value)]));
    return intl.formatMessage(descriptor, isolatedValues as typeof values, {ignoreTag: true, ...options});
  }) as IntlShape['formatMessage'];
  return {...intl, formatMessage, $t: formatMessage};
}

interface RemoteIntlProviderProps {
  locale: string;
  children?: ReactNode;
}

export function createRemoteIntlProvider(
  service: TranslationStore,
  TextComponent: ComponentType<{children?: ReactNode}>,
): ComponentType<RemoteIntlProviderProps> {
  return function RemoteIntlProvider({locale, children}) {
    const messages = useSyncExternalStore(service.subscribe, () => service.getMessages(locale));
    const intl = useMemo(() => createAppIntl({locale, messages, textComponent: TextComponent}), [locale, messages]);
    return <RawIntlProvider value={intl}>{children}</RawIntlProvider>;
  };
}
