import {useMemo} from 'react';

import {builtInTranslations} from '../../i18n/translations/builtInTranslations';
import {translationsEnUS} from '../../i18n/translations/enUS/translationsEnUS';
import {useLanguage} from '../../i18n/useLanguage';
import {type DisplayableError, type ErrorCatalogue, getErrorMessage, getErrorTitle} from './errorTitleAndMessage';

/** What a language lacks comes in English, but for titles: its general one goes better with a message of its own. */
function getErrorCatalogue(locale = ''): ErrorCatalogue {
  const ownCatalogue = builtInTranslations[locale]?.errors as ErrorCatalogue | undefined;
  return ownCatalogue ? {...translationsEnUS.errors, titles: {}, ...ownCatalogue} : translationsEnUS.errors;
}

export function useFormattedError() {
  const locale = useLanguage()?.value;
  return useMemo(
    () => ({
      // The catalogue is read with each error: the texts of a language may come after it was chosen.
      formatErrorTitle: (error?: DisplayableError | null) => getErrorTitle(error, getErrorCatalogue(locale)),
      formatError: (error?: DisplayableError | null) => getErrorMessage(error, getErrorCatalogue(locale)),
    }),
    [locale],
  );
}
