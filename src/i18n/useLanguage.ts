import {useSelector} from 'react-redux';

import {selectAppLocale} from '../rdx/locale/selectors';
import {type LanguageOption, useLanguageOptions} from './useLanguageOptions';

export function useLanguage(): LanguageOption | undefined {
  const locale = useSelector(selectAppLocale);
  const options = useLanguageOptions();
  return options.find(({value}) => value === locale);
}
