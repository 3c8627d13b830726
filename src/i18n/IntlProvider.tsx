import {type ReactNode, useEffect} from 'react';
import {useSelector} from 'react-redux';

import {selectAppLocale} from '../rdx/locale/selectors';
import {RemoteIntlProvider, setAppLocale} from './translationsService';
import {useLoadedLocale} from './useLoadedLocale';

/** Provides the translations for the selected language. Renders nothing until the first translations have loaded. */
export function IntlProvider({children}: {children?: ReactNode}) {
  const locale = useLoadedLocale(useSelector(selectAppLocale));
  useEffect(() => {
    if (locale) void setAppLocale(locale);
  }, [locale]);
  return locale ? <RemoteIntlProvider locale={locale}>{children}</RemoteIntlProvider> : null;
}
