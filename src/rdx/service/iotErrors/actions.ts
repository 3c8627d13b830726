import type {BodyOf, ResponseOf} from '../../../gen/didodoVazaz/endpoint';
import type {serviceIotEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/serviceIotEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';

type IotErrorsInfoEndpoint = typeof serviceIotEndpoints.serviceIotGetErrorsInfo;

export const loadIotErrorsInfoAction = createAsyncAction<
  BodyOf<IotErrorsInfoEndpoint>,
  ResponseOf<IotErrorsInfoEndpoint>
>('@service/IOT_ERRORS_INFO_START');
export const dismissIotErrorsRequestErrorAction = createAction('@service/DISMISS_IOT_ERRORS_REQUEST_ERROR');
