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

type StandardRequestContext = Pick<RequestStrategyParams, 'config'> & ({state: RootState} | {store: Store<RootState>});

/**
 * Provides the parameters that are sent with every request. Reads them from the store each time, so they are always
 * current.
 */
export class AppStandardRequestStrategy implements StandardRequestStrategy {
  constructor(private readonly params: RequestStrategyParams) {}

  getStandardRequest(): StandardRequest {
    return AppStandardRequestStrategy.getParamsOfStandardRequest(this.params);
  }

  static getParamsOfStandardRequest(params: RequestStrategyParams): StandardRequest {
    return AppStandardRequestStrategy.getParamsOfStandardRequestFromState(params);
  }

  static getParamsOfStandardRequestFromState({config, ...source}: StandardRequestContext): StandardRequest {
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

  /**
   * Returns one function for the standard parameters and one for the access token, for HTTP clients that expect
   * separate functions.
   */
  static getRequestSelectors(params: RequestStrategyParams) {
    return {
      getStandardRequest: () => AppStandardRequestStrategy.getParamsOfStandardRequest(params),
      getAccessToken: () => SessionSelectors.selectAccessToken(params.store.getState()) ?? '',
    };
  }

  /**
   * Returns callbacks for HTTP clients: one renews the access token, the other logs the worker out after an
   * authorization error.
   */
  static getRequestHooks({store}: RequestStrategyParams) {
    return {
      updateAccessToken: () => waitForAccessTokenUpdate(store),
      onUnauthorized: () => store.dispatch(SessionActions.logoutAsync.request({shouldResetToken: false})),
    };
  }
}
