import {useDispatch, useSelector} from 'react-redux';

import {useLanguageOptions} from '../../i18n/useLanguageOptions';
import {setLocaleAction} from '../../rdx/locale/actions';
import {selectAppLocale} from '../../rdx/locale/selectors';
import {SingleChoiceScreen} from './SingleChoiceScreen';

export function LanguageChangeScreen() {
  const dispatch = useDispatch();
  const languages = useLanguageOptions();
  const selectedLocale = useSelector(selectAppLocale);
  return (
    <SingleChoiceScreen
      headingIntlId={$tk.global.language}
      items={languages}
      selected={selectedLocale}
      onSelect={locale => dispatch(setLocaleAction(locale))}
      testID={$tid.screens.LanguageScreen.scrollView}
    />
  );
}
