import {useSelector} from 'react-redux';

import {selectAppLocale} from '../rdx/locale/selectors';
import {type LanguageOption, useLanguageOptions} from './useLanguageOptions';

export function useLanguage(): LanguageOption | undefined {
  const locale = useSelector(selectAppLocale);
  return useLanguageOptions().find(({value}) => value === locale);
}
