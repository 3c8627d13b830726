import {useMemo} from 'react';

import {getAvailableLanguages} from './getAvailableLanguages';

export interface LanguageOption {
  /** A locale code. */
  value: string;
  label: string;
}

export const useLanguageOptions = (): LanguageOption[] =>
  useMemo(() => getAvailableLanguages().map(({locale, name}) => ({value: locale, label: name})), []);
