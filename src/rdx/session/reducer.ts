import {combineReducers, type Reducer} from 'redux';

import {appConfig} from '../../app/config/appConfig';
import {createCredentialsReducer} from '../../session/createCredentialsReducer';
import {createGenericSessionReducer} from '../../session/createGenericSessionReducer';
import type {SessionState} from '../../session/sessionState';
import {getUserIdFromTokenPayload} from '../../session/tokenPayload';
import {getDeviceId} from '../../utils/deviceIdentity';

const credentialsReducer = createCredentialsReducer();
const genericSessionReducer = createGenericSessionReducer({
  sessionIdValiditySeconds: appConfig.sessionIdValiditySeconds,
  userType: appConfig.userType,
  deviceId: getDeviceId(),
  getUserIdFromAccessToken: payload => getUserIdFromTokenPayload(payload, appConfig.userIdKey),
});

export const sessionReducer = combineReducers({
  credentials: credentialsReducer,
  generic: genericSessionReducer,
}) as unknown as Reducer<SessionState>;
