import {combineEpics} from 'redux-observable';
import {defer, map, switchMap} from 'rxjs';

import {createRequestEpic} from '../rdx/helpers/epics';
import {createCommonEpics} from './createCommonEpics';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {SessionType} from './SessionType';
import {takeToken} from './takeToken';

const {logoutEpic, updateAccessTokenEpic, restoreSessionEpic} = createCommonEpics({
  type: SessionType.credentials,
  actions: CredentialsAuthActions,
  getAdapters: ({sessionAdapters}) => sessionAdapters.credentialsAuth,
});

const credentialsAuthEpic = createRequestEpic(
  CredentialsAuthActions.authenticateAsync,
  (credentials, {sessionAdapters}) =>
    defer(() => sessionAdapters.credentialsAuth.getRefreshToken(credentials)).pipe(
      switchMap(login => {
        const refreshToken = takeToken(login, 'refresh_token');
        return defer(() => sessionAdapters.credentialsAuth.getAccessToken({refresh_token: refreshToken})).pipe(
          map(reply => ({refreshToken, accessToken: takeToken(reply, 'access_token')})),
        );
      }),
    ),
);

export const credentialsEpic = combineEpics(logoutEpic, updateAccessTokenEpic, credentialsAuthEpic, restoreSessionEpic);
