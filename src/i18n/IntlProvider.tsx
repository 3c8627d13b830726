import {type ReactNode, useEffect} from 'react';
import {useSelector} from 'react-redux';

import {isCurrentAppStateActive} from '../rdx/appState/selectors';
import {selectAppLocale} from '../rdx/locale/selectors';
import {selectIsConnectedToNetwork} from '../rdx/netInfo/selectors';
import {RemoteIntlProvider, setAppLocale} from './translationsService';
import {useLoadedLocale} from './useLoadedLocale';

/** Provides the translations for the selected language. Renders nothing until the first translations have loaded. */
export function IntlProvider({children}: {children?: ReactNode}) {
  const selectedLocale = useSelector(selectAppLocale);
  const locale = useLoadedLocale(selectedLocale);
  const isActive = useSelector(isCurrentAppStateActive);
  const isConnected = useSelector(selectIsConnectedToNetwork);
  // Also run this when the app becomes active or the connection returns. If the translations failed to load, they are
  // then requested again.
  useEffect(() => {
    if (locale) void setAppLocale(locale);
  }, [locale, isActive, isConnected]);
  return locale ? <RemoteIntlProvider locale={locale}>{children}</RemoteIntlProvider> : null;
}
