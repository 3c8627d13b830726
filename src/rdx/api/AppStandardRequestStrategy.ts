import type {Store} from 'redux';

import type {AppConfig} from '../../app/config/appConfig';
import type {StandardRequest} from '../../gen/didodoVazaz/records/StandardRequest';
import type {StandardRequestStrategy} from '../../http/HttpInterceptorStandardRequest';
import {waitForAccessTokenUpdate} from '../../session/accessTokenUpdateBridge';
import {SessionActions} from '../../session/SessionActions';
import {SessionSelectors} from '../../session/SessionSelectors';
import {getDeviceId, getDeviceName, getDeviceOSVersion, getDeviceType} from '../../utils/deviceIdentity';
import {getSelectedActiveCity} from '../activeCity/selectors';
import {selectAppLocale} from '../locale/selectors';
import {selectPositionDataValueBySensorData} from '../position/selectors';
import type {RootState} from '../rootState';

export interface RequestStrategyParams {
  store: Store<RootState>;
  config: Pick<AppConfig, 'version' | 'userIdKey'>;
}

type StandardRequestSource = Pick<RequestStrategyParams, 'config'> & ({state: RootState} | {store: Store<RootState>});

/** The parameters of every request, read from the store at each one. */
export class AppStandardRequestStrategy implements StandardRequestStrategy {
  constructor(private readonly params: RequestStrategyParams) {}

  getStandardRequest(): StandardRequest {
    return AppStandardRequestStrategy.getParamsOfStandardRequest(this.params);
  }

  static getParamsOfStandardRequest(params: RequestStrategyParams): StandardRequest {
    return AppStandardRequestStrategy.getParamsOfStandardRequestFromState(params);
  }

  static getParamsOfStandardRequestFromState({config, ...source}: StandardRequestSource): StandardRequest {
    const state = 'state' in source ? source.state : source.store.getState();
    const position = selectPositionDataValueBySensorData(state);
    return {
      language: selectAppLocale(state) || 'en-US',
      version: config.version,
      device_uid: getDeviceId(),
      device_name: getDeviceName(),
      device_type: getDeviceType(),
      device_os_version: getDeviceOSVersion(),
      city_id: getSelectedActiveCity(state) || undefined,
      gps_lat: position?.lat ?? 0,
      gps_lng: position?.lng ?? 0,
    };
  }

  /** For an HTTP client that asks for each value by itself. */
  static getRequestSelectors(params: RequestStrategyParams) {
    return {
      getStandardRequest: () => AppStandardRequestStrategy.getParamsOfStandardRequest(params),
      getAccessToken: () => SessionSelectors.selectAccessToken(params.store.getState()) ?? '',
    };
  }

  /** What such a client calls for a new token, and when the server does not know the worker any more. */
  static getRequestHooks({store}: RequestStrategyParams) {
    return {
      updateAccessToken: () => waitForAccessTokenUpdate(store),
      onUnauthorized: () => store.dispatch(SessionActions.logoutAsync.request({shouldResetToken: false})),
    };
  }
}
