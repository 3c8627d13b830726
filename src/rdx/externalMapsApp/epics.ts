import {createIntl} from 'react-intl';
import {combineEpics} from 'redux-observable';
import {catchError, defer, EMPTY, ignoreElements, mergeMap, switchMap, tap} from 'rxjs';

import {flattenMessages} from '../../i18n/flattenMessages';
import {showAlert} from '../../platform/showAlert';
import {getStorageItem, setStorageItem} from '../../utils/asyncStorage/asyncStorage';
import {AsyncStorageKeys} from '../../utils/asyncStorage/AsyncStorageKeys';
import {type AppEpic, ofAction} from '../helpers/epics';
import {selectAppLocale, selectAppTranslations} from '../locale/selectors';
import {selectPositionDataValueBySensorData} from '../position/selectors';
import type {RootState} from '../rootState';
import {loadSelectedExternalMapsAppAction, openNavigationAppAction, setExternalMapApplicationAction} from './actions';
import {NavigationAppId} from './NavigationAppId';
import {getNavigationAppName, openNavigationApp} from './navigationApps';
import {getSelectedMapsApp} from './selectors';

const saveSelectedMapsApplication: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(setExternalMapApplicationAction),
    tap(
      () => void setStorageItem(AsyncStorageKeys.EXTERNAL_MAPS_APP, JSON.stringify(getSelectedMapsApp(state$.value))),
    ),
    ignoreElements(),
  );

function parseNavigationAppId(text: string | null): NavigationAppId | undefined {
  try {
    const value: unknown = JSON.parse(text ?? 'null');
    return Object.values(NavigationAppId).find(id => id === value);
  } catch {
    return undefined;
  }
}

const loadSelectedExternalMapsAppEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(loadSelectedExternalMapsAppAction),
    switchMap(() => getStorageItem(AsyncStorageKeys.EXTERNAL_MAPS_APP)),
    mergeMap(text => {
      const id = parseNavigationAppId(text);
      return id ? [setExternalMapApplicationAction(id)] : [];
    }),
  );

function showAppNotInstalledAlert(state: RootState, navigationApp: NavigationAppId): void {
  const intl = createIntl({locale: selectAppLocale(state), messages: flattenMessages(selectAppTranslations(state))});
  showAlert(
    intl.formatMessage({id: $tk.global.openNavigationAppErrorTitle}),
    intl.formatMessage({id: $tk.global.openNavigationAppErrorMessage}, {name: getNavigationAppName(navigationApp)}),
  );
}

const openNavigationAppEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(openNavigationAppAction),
    switchMap(({payload: {target, withDirection}}) => {
      const state = state$.value;
      const source = withDirection ? selectPositionDataValueBySensorData(state) : undefined;
      // The route can't be shown while the worker's position is unknown.
      if (source === null) return EMPTY;
      const navigationApp = getSelectedMapsApp(state);
      return defer(() => openNavigationApp({navigationApp, target, source})).pipe(
        ignoreElements(),
        catchError(() => {
          showAppNotInstalledAlert(state, navigationApp);
          return EMPTY;
        }),
      );
    }),
  );

export const externalMapsAppEpic = combineEpics(
  saveSelectedMapsApplication,
  openNavigationAppEpic,
  loadSelectedExternalMapsAppEpic,
);
