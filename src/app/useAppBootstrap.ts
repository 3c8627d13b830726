import {useEffect} from 'react';
import {useDispatch} from 'react-redux';

import {translationsService} from '../i18n/translationsService';
import {serverApi} from '../rdx/api/serverApi';
import {appStateInitAction, disableAppAction, watchAppStateStopAction} from '../rdx/appState/actions';
import {loadSelectedExternalMapsAppAction, setAvailableMapAppsListAction} from '../rdx/externalMapsApp/actions';
import {getAvailableNavigationApps} from '../rdx/externalMapsApp/navigationApps';
import {SessionActions} from '../session/SessionActions';

/** Tells the backend that the app was opened, and starts the app's work unless this version is refused. */
export function useAppBootstrap(): void {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(loadSelectedExternalMapsAppAction());
    dispatch(setAvailableMapAppsListAction(getAvailableNavigationApps()));
    serverApi.rentalOperationUserNoAuth
      .chargerAppOpened({})
      .then(reply => {
        const state = reply?.app_version_state;
        if (state === 'disabled' || state === 'invalid') {
          dispatch(disableAppAction());
          return;
        }
        dispatch(appStateInitAction());
        dispatch(SessionActions.restoreSessionAsync.request());
      })
      .catch(() => {
        // Without an answer the app shows what it has stored; the next start asks again.
      })
      .finally(() => translationsService.startRemoteTexts());
    return () => {
      dispatch(watchAppStateStopAction());
    };
  }, [dispatch]);
}
