import {useMemo} from 'react';

import {appConfig} from '../../app/config/appConfig';
import {allTranslations} from '../../i18n/translations/allTranslations';
import {useLanguage} from '../../i18n/useLanguage';
import {type ErrorCatalogue, getErrorMessage, getErrorTitle, type ReadableError} from './getErrorTexts';

export function useFormattedError() {
  const locale = useLanguage()?.value;
  return useMemo(() => {
    const catalogue = (allTranslations[locale ?? ''] ?? allTranslations[appConfig.defaultLocale])
      ?.errors as ErrorCatalogue;
    return {
      formatErrorTitle: (error?: ReadableError | null) => getErrorTitle(error, catalogue),
      formatError: (error?: ReadableError | null) => getErrorMessage(error, catalogue),
    };
  }, [locale]);
}
