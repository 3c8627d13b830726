import type {BodyOf, ReplyOf} from '../../../gen/didodoVazaz/endpoint';
import type {serviceIotEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/serviceIotEndpoints';
import {createReducer, on, requestHandlers} from '../../helpers/reducers';
import {initialRequestState, type RequestSlice} from '../../helpers/requestState';
import {dismissIotErrorsRequestErrorAction, loadIotErrorsInfoAction} from './actions';

type GetErrorsInfo = typeof serviceIotEndpoints.serviceIotGetErrorsInfo;
type IotErrorsSlice = RequestSlice<ReplyOf<GetErrorsInfo>, BodyOf<GetErrorsInfo>>;

export const iotErrorsReducer = createReducer<IotErrorsSlice>(initialRequestState, [
  // The explanations may differ from one vehicle to the next.
  on(loadIotErrorsInfoAction.request, (state, {vehicle_uuid}) =>
    state.requestPayload?.vehicle_uuid === vehicle_uuid ? state : initialRequestState,
  ),
  ...requestHandlers(loadIotErrorsInfoAction, {keepPayload: true}),
  on(dismissIotErrorsRequestErrorAction, ({requestError: _, ...state}) => state),
]);
