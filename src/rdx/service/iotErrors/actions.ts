import type {BodyOf, ReplyOf} from '../../../gen/didodoVazaz/endpoint';
import type {serviceIotEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/serviceIotEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';

type GetErrorsInfo = typeof serviceIotEndpoints.serviceIotGetErrorsInfo;

export const loadIotErrorsInfoAction = createAsyncAction<BodyOf<GetErrorsInfo>, ReplyOf<GetErrorsInfo>>(
  '@service/IOT_ERRORS_INFO_START',
);
export const dismissIotErrorsRequestErrorAction = createAction('@service/DISMISS_IOT_ERRORS_REQUEST_ERROR');
