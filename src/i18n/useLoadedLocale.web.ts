import {useEffect, useState} from 'react';

import {isTranslationLoaded, loadTranslations} from './translations/builtInTranslations';

/** The chosen locale, or the one before it until the texts of the other languages have come by the network. */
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
