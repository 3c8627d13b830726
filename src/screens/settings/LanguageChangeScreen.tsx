import {useDispatch, useSelector} from 'react-redux';

import {useLanguageOptions} from '../../i18n/useLanguageOptions';
import {setLocaleAction} from '../../rdx/locale/actions';
import {selectAppLocale} from '../../rdx/locale/selectors';
import {SingleChoiceScreen} from './SingleChoiceScreen';

export function LanguageChangeScreen() {
  const dispatch = useDispatch();
  return (
    <SingleChoiceScreen
      headingIntlId={$tk.global.language}
      items={useLanguageOptions()}
      selected={useSelector(selectAppLocale)}
      onSelect={locale => dispatch(setLocaleAction(locale))}
      testID={$tid.screens.LanguageScreen.scrollView}
    />
  );
}
