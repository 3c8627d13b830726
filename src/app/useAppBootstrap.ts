import {useEffect} from 'react';
import {useStore} from 'react-redux';
import {from} from 'rxjs';

import {translationsService} from '../i18n/translationsService';
import {serverApi} from '../rdx/api/serverApi';
import {appStateInitAction, disableAppAction, watchAppStateStopAction} from '../rdx/appState/actions';
import {selectArePermissionsRequested} from '../rdx/appState/selectors';
import {getTasksNavigationConfigurationAsyncAction} from '../rdx/charger/actions';
import {loadSelectedExternalMapsAppAction, setAvailableMapAppsListAction} from '../rdx/externalMapsApp/actions';
import {getAvailableNavigationApps} from '../rdx/externalMapsApp/navigationApps';
import {watchReconnects} from '../rdx/netInfo/watchReconnects';
import type {RootState} from '../rdx/rootState';
import {SessionActions} from '../session/SessionActions';
import {SessionSelectors} from '../session/SessionSelectors';
import {retryUntilResponse} from './retryUntilResponse';

/**
 * Tells the backend that the app was opened, and starts the app's work unless this version is refused. What needs no
 * server does not wait long for the answer; the session does, for without a network its restore would end it.
 */
export function useAppBootstrap(): void {
  const store = useStore<RootState>();
  useEffect(() => {
    const {dispatch} = store;
    dispatch(loadSelectedExternalMapsAppAction());
    dispatch(setAvailableMapAppsListAction(getAvailableNavigationApps()));

    const startWithoutServer = () => void dispatch(appStateInitAction());
    const isReopened = selectArePermissionsRequested(store.getState());
    // Opened again in the same process it asks for no permissions, which alone must wait for the answer.
    if (isReopened) startWithoutServer();
    const subscription = retryUntilResponse({
      sendRequest: () => serverApi.rentalOperationUserNoAuth.chargerAppOpened({}),
      backOnline$: watchReconnects(from(store)),
      onNoResponse: startWithoutServer,
    }).subscribe(response => {
      translationsService.startRemoteLoading();
      const state = response?.app_version_state;
      if (state === 'disabled' || state === 'invalid') {
        dispatch(disableAppAction());
        return;
      }
      startWithoutServer();
      // A new process requests this configuration with its first position. A reopened app has that position already.
      if (isReopened && SessionSelectors.selectIsUserLoggedIn(store.getState())) {
        dispatch(getTasksNavigationConfigurationAsyncAction.request());
      }
      dispatch(SessionActions.restoreSessionAsync.request());
    });
    return () => {
      subscription.unsubscribe();
      dispatch(watchAppStateStopAction());
    };
  }, [store]);
}
