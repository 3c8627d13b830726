import {useMemo} from 'react';

import {builtInTranslations} from '../../i18n/translations/builtInTranslations';
import {translationsEnUS} from '../../i18n/translations/enUS/translationsEnUS';
import {useLanguage} from '../../i18n/useLanguage';
import {type DisplayableError, type ErrorCatalogue, getErrorMessage, getErrorTitle} from './errorTitleAndMessage';

/**
 * Messages that are missing in a language fall back to English. Missing titles fall back to the general title in the
 * worker's language, because that's better than a specific title in English.
 */
function getErrorCatalogue(locale = ''): ErrorCatalogue {
  const ownCatalogue = builtInTranslations[locale]?.errors as ErrorCatalogue | undefined;
  return ownCatalogue ? {...translationsEnUS.errors, titles: {}, ...ownCatalogue} : translationsEnUS.errors;
}

export function useFormattedError() {
  const locale = useLanguage()?.value;
  return useMemo(
    () => ({
      // Look up the catalogue for each error instead of once, because the strings may finish loading after the worker
      // has selected the language.
      formatErrorTitle: (error?: DisplayableError | null) => getErrorTitle(error, getErrorCatalogue(locale)),
      formatError: (error?: DisplayableError | null) => getErrorMessage(error, getErrorCatalogue(locale)),
    }),
    [locale],
  );
}
