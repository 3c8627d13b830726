import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../../rdx/helpers/epics';
import {createCommonSessionEpics} from '../createCommonSessionEpics';
import {fetchSessionTokens} from '../fetchSessionTokens';
import {SessionType} from '../SessionType';
import {getSessionAdapter} from './getSessionAdapter';
import {TokenAuthActions} from './TokenAuthActions';

const {updateAccessTokenEpic, logoutEpic, restoreSessionEpic} = createCommonSessionEpics({
  type: SessionType.token,
  actions: TokenAuthActions,
  getAdapter: dependencies => getSessionAdapter(dependencies, 'tokenAuth'),
});

const exchangeTokenEpic = createRequestEpic(TokenAuthActions.exchangeTokenAsync, (payload, dependencies) => {
  const adapter = getSessionAdapter(dependencies, 'tokenAuth');
  return fetchSessionTokens(adapter.getRefreshToken(payload), adapter);
});

export const tokenEpic = combineEpics(exchangeTokenEpic, updateAccessTokenEpic, logoutEpic, restoreSessionEpic);
