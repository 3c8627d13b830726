import {combineEpics} from 'redux-observable';
import {defer, map, switchMap} from 'rxjs';

import {createRequestEpic} from '../rdx/helpers/epics';
import {createCommonEpics} from './createCommonEpics';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {SessionType} from './SessionType';

const {logoutEpic, updateAccessTokenEpic, restoreSessionEpic} = createCommonEpics({
  type: SessionType.credentials,
  actions: CredentialsAuthActions,
  getAdapters: ({sessionAdapters}) => sessionAdapters.credentialsAuth,
});

const credentialsAuthEpic = createRequestEpic(
  CredentialsAuthActions.authenticateAsync,
  (credentials, {sessionAdapters}) =>
    defer(() => sessionAdapters.credentialsAuth.getRefreshToken(credentials)).pipe(
      switchMap(({refresh_token}) =>
        defer(() => sessionAdapters.credentialsAuth.getAccessToken({refresh_token})).pipe(
          map(({access_token}) => ({refreshToken: refresh_token, accessToken: access_token})),
        ),
      ),
    ),
);

export const credentialsEpic = combineEpics(logoutEpic, updateAccessTokenEpic, credentialsAuthEpic, restoreSessionEpic);
