import {combineReducers, type Reducer} from 'redux';

import {appConfig} from '../../app/config/appConfig';
import {createCredentialsReducer} from '../../session/createCredentialsReducer';
import {createGenericSessionReducer} from '../../session/createGenericSessionReducer';
import type {SessionState} from '../../session/sessionState';
import {getDeviceId} from '../../utils/deviceIdentity';

interface ChargerTokenPayload {
  data?: Record<string, number | string | undefined>;
}

export const sessionReducer = combineReducers({
  credentials: createCredentialsReducer(),
  generic: createGenericSessionReducer({
    sessionIdValiditySeconds: appConfig.sessionIdValiditySeconds,
    userType: appConfig.userType,
    deviceId: getDeviceId(),
    getUserIdFromAccessToken: payload => (payload as ChargerTokenPayload).data?.[appConfig.userIdKey],
  }),
}) as unknown as Reducer<SessionState>;
