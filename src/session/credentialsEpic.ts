import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../rdx/helpers/epics';
import {createCommonEpics} from './createCommonEpics';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {fetchSessionTokens} from './fetchSessionTokens';
import {SessionType} from './SessionType';

const {logoutEpic, updateAccessTokenEpic, restoreSessionEpic} = createCommonEpics({
  type: SessionType.credentials,
  actions: CredentialsAuthActions,
  getAdapter: ({sessionAdapters}) => sessionAdapters.credentialsAuth,
});

const credentialsAuthEpic = createRequestEpic(
  CredentialsAuthActions.authenticateAsync,
  (credentials, {sessionAdapters: {credentialsAuth}}) =>
    fetchSessionTokens(credentialsAuth.getRefreshToken(credentials), credentialsAuth),
);

export const credentialsEpic = combineEpics(logoutEpic, updateAccessTokenEpic, credentialsAuthEpic, restoreSessionEpic);
