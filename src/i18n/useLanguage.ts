import {useSelector} from 'react-redux';

import {selectAppLocale} from '../rdx/locale/selectors';
import {type LanguageOption, useLanguageOptions} from './useLanguageOptions';

/** The chosen language; none when the stored locale is not in the list. */
export function useLanguage(): LanguageOption | undefined {
  const locale = useSelector(selectAppLocale);
  return useLanguageOptions().find(({value}) => value === locale);
}
