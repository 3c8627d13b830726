import {useMemo} from 'react';

import {appConfig} from '../../app/config/appConfig';
import {builtInTranslations} from '../../i18n/translations/builtInTranslations';
import {useLanguage} from '../../i18n/useLanguage';
import {type ErrorCatalogue, getErrorMessage, getErrorTitle, type ReadableError} from './getErrorTexts';

export function useFormattedError() {
  const locale = useLanguage()?.value;
  return useMemo(() => {
    // Read with each error: the texts of a language may come after it was chosen.
    const getCatalogue = () =>
      (builtInTranslations[locale ?? ''] ?? builtInTranslations[appConfig.defaultLocale])?.errors as ErrorCatalogue;
    return {
      formatErrorTitle: (error?: ReadableError | null) => getErrorTitle(error, getCatalogue()),
      formatError: (error?: ReadableError | null) => getErrorMessage(error, getCatalogue()),
    };
  }, [locale]);
}
