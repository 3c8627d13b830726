import {useMemo} from 'react';

import {builtInTranslations} from '../../i18n/translations/builtInTranslations';
import {translationsEnUS} from '../../i18n/translations/enUS/translationsEnUS';
import {useLanguage} from '../../i18n/useLanguage';
import {type ErrorCatalogue, getErrorMessage, getErrorTitle, type ReadableError} from './getErrorTexts';

/** What a language lacks comes in English, but for titles: its general one goes better with a message of its own. */
function getCatalogue(locale = ''): ErrorCatalogue {
  const own = builtInTranslations[locale]?.errors as ErrorCatalogue | undefined;
  return own ? {...translationsEnUS.errors, titles: {}, ...own} : translationsEnUS.errors;
}

export function useFormattedError() {
  const locale = useLanguage()?.value;
  return useMemo(
    () => ({
      // The catalogue is read with each error: the texts of a language may come after it was chosen.
      formatErrorTitle: (error?: ReadableError | null) => getErrorTitle(error, getCatalogue(locale)),
      formatError: (error?: ReadableError | null) => getErrorMessage(error, getCatalogue(locale)),
    }),
    [locale],
  );
}
