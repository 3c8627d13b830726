import type {Store} from 'redux';

import type {AppConfig} from '../../app/config/appConfig';
import type {StandardRequest} from '../../gen/didodoVazaz/records/StandardRequest';
import type {StandardRequestStrategy} from '../../http/HttpInterceptorStandardRequest';
import {getDeviceId, getDeviceName, getDeviceOSVersion, getDeviceType} from '../../utils/deviceIdentity';
import {getSelectedActiveCity} from '../activeCity/selectors';
import {selectAppLocale} from '../locale/selectors';
import {selectPositionDataValueBySensorData} from '../position/selectors';
import type {RootState} from '../rootState';

export interface RequestStrategyParams {
  store: Store<RootState>;
  config: Pick<AppConfig, 'version'>;
}

interface StateParams {
  config: Pick<AppConfig, 'version'>;
  state: RootState;
}

/** The parameters of every request, read from the store at each one. */
export class AppStandardRequestStrategy implements StandardRequestStrategy {
  constructor(private readonly params: RequestStrategyParams) {}

  getStandardRequest(): StandardRequest {
    const {store, config} = this.params;
    return AppStandardRequestStrategy.getParamsOfStandardRequestFromState({config, state: store.getState()});
  }

  static getParamsOfStandardRequestFromState({config, state}: StateParams): StandardRequest {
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
}
