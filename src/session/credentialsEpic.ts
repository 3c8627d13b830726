import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../rdx/helpers/epics';
import {createCommonSessionEpics} from './createCommonSessionEpics';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {fetchSessionTokens} from './fetchSessionTokens';
import {SessionType} from './SessionType';

const {logoutEpic, updateAccessTokenEpic, restoreSessionEpic} = createCommonSessionEpics({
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
