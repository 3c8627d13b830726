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
 * Reports to the backend that the app was opened, and disables the app if the backend rejects its version. Anything
 * that works without the server starts after 5 seconds even if there is no response. Restoring the session needs the
 * server, so it waits for the response.
 */
export function useAppBootstrap(): void {
  const store = useStore<RootState>();
  useEffect(() => {
    const {dispatch} = store;
    dispatch(loadSelectedExternalMapsAppAction());
    dispatch(setAvailableMapAppsListAction(getAvailableNavigationApps()));

    const startWithoutServer = () => void dispatch(appStateInitAction());
    const isReopened = selectArePermissionRequestsFinished(store.getState());
    // Only the permission prompts and restoring the session wait for the response. If the app is reopened in the same
    // process, both have already been done, so it can start immediately.
    if (isReopened) startWithoutServer();
    const wasConfigurationRequested = selectIsChargerConfigurationRequested(store.getState());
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
