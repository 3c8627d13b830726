import {useEffect, useState} from 'react';

import {isTranslationLoaded, loadTranslations} from './translations/builtInTranslations';

/**
 * Returns the selected locale. While its translations are still loading, returns the previous locale, or undefined at
 * startup.
 */
export function useLoadedLocale(locale: string): string | undefined {
  const [loaded, setLoaded] = useState<string>();
  useEffect(() => {
    let isCurrent = true;
    void loadTranslations(locale).then(() => {
      if (isCurrent) setLoaded(locale);
    });
    return () => {
      isCurrent = false;
    };
  }, [locale]);
  return isTranslationLoaded(locale) ? locale : loaded;
}
