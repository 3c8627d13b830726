import {useEffect} from 'react';
import {useStore} from 'react-redux';
import {from} from 'rxjs';

import {translationsService} from '../i18n/translationsService';
import {serverApi} from '../rdx/api/serverApi';
import {appStateInitAction, disableAppAction, watchAppStateStopAction} from '../rdx/appState/actions';
import {selectArePermissionRequestsFinished} from '../rdx/appState/selectors';
import {getTasksNavigationConfigurationAsyncAction} from '../rdx/charger/actions';
import {selectIsChargerConfigurationRequested} from '../rdx/charger/selectors';
import {loadSelectedExternalMapsAppAction, setAvailableMapAppsListAction} from '../rdx/externalMapsApp/actions';
import {getAvailableNavigationApps} from '../rdx/externalMapsApp/navigationApps';
import {watchReconnects} from '../rdx/netInfo/watchReconnects';
import type {RootState} from '../rdx/rootState';
import {SessionActions} from '../session/SessionActions';
import {SessionSelectors} from '../session/SessionSelectors';
import {retryUntilResponse} from './retryUntilResponse';

/**
 * Reports to the backend that the app was opened. If the backend accepts the app's version, starts the app and restores
 * the session. If it rejects the version, disables the app. If there is no response after 5 seconds, starts the app
 * anyway, because the worker can already do some things without a connection. The session is only restored after the
 * response, because that needs the server.
 */
export function useAppBootstrap(): void {
  const store = useStore<RootState>();
  useEffect(() => {
    const {dispatch} = store;
    dispatch(loadSelectedExternalMapsAppAction());
    dispatch(setAvailableMapAppsListAction(getAvailableNavigationApps()));

    const startApp = () => void dispatch(appStateInitAction());
    // If the app is reopened in the same process, start immediately, because permissions have already been requested.
    if (selectArePermissionRequestsFinished(store.getState())) startApp();
    const wasConfigurationRequested = selectIsChargerConfigurationRequested(store.getState());
    const subscription = retryUntilResponse({
      sendRequest: () => serverApi.rentalOperationUserNoAuth.chargerAppOpened({}),
      backOnline$: watchReconnects(from(store)),
      onNoResponse: startApp,
    }).subscribe(response => {
      translationsService.startRemoteLoading();
      const versionState = response?.app_version_state;
      if (versionState === 'disabled' || versionState === 'invalid') {
        dispatch(disableAppAction());
        return;
      }
      startApp();
      // On a cold start, the first position or the restored session triggers this request. If it was already sent before
      // the app was reopened, neither does, so send the request here.
      if (wasConfigurationRequested && SessionSelectors.selectIsUserLoggedIn(store.getState())) {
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
