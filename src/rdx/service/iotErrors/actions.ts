import type {BodyOf, ResponseOf} from '../../../gen/didodoVazaz/endpoint';
import type {serviceIotEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/serviceIotEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';

type ErrorsInfoEndpoint = typeof serviceIotEndpoints.serviceIotGetErrorsInfo;

export const loadIotErrorsInfoAction = createAsyncAction<BodyOf<ErrorsInfoEndpoint>, ResponseOf<ErrorsInfoEndpoint>>(
  '@service/IOT_ERRORS_INFO_START',
);
export const dismissIotErrorsRequestErrorAction = createAction('@service/DISMISS_IOT_ERRORS_REQUEST_ERROR');
