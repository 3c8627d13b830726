import {useMemo} from 'react';

import {getAvailableLanguages} from './getAvailableLanguages';

export interface LanguageOption {
  /** Locale code. */
  value: string;
  label: string;
}

export const useLanguageOptions = (): LanguageOption[] =>
  useMemo(() => getAvailableLanguages().map(({locale, name}) => ({value: locale, label: name})), []);
