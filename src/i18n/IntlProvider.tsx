import {type ReactNode, useEffect} from 'react';
import {useSelector} from 'react-redux';

import {selectAppLocale} from '../rdx/locale/selectors';
import {RemoteIntlProvider, setAppLocale} from './translationsService';

/** Gives everything below it the texts of the chosen language. */
export function IntlProvider({children}: {children?: ReactNode}) {
  const locale = useSelector(selectAppLocale);
  useEffect(() => {
    void setAppLocale(locale);
  }, [locale]);
  return <RemoteIntlProvider locale={locale}>{children}</RemoteIntlProvider>;
}
