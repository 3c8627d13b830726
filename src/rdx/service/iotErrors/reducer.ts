import type {BodyOf, ResponseOf} from '../../../gen/didodoVazaz/endpoint';
import type {serviceIotEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/serviceIotEndpoints';
import {createReducer, createRequestHandlers, on} from '../../helpers/reducers';
import {initialRequestState, type RequestSlice} from '../../helpers/requestState';
import {dismissIotErrorsRequestErrorAction, loadIotErrorsInfoAction} from './actions';

type IotErrorsInfoEndpoint = typeof serviceIotEndpoints.serviceIotGetErrorsInfo;
type IotErrorsSlice = RequestSlice<ResponseOf<IotErrorsInfoEndpoint>, BodyOf<IotErrorsInfoEndpoint>>;

export const iotErrorsReducer = createReducer<IotErrorsSlice>(initialRequestState, [
  // Error descriptions can differ between vehicles, so clear them when the vehicle changes.
  on(loadIotErrorsInfoAction.request, (state, {vehicle_uuid}) =>
    state.requestPayload?.vehicle_uuid === vehicle_uuid ? state : initialRequestState,
  ),
  ...createRequestHandlers(loadIotErrorsInfoAction, {keepPayload: true}),
  on(dismissIotErrorsRequestErrorAction, ({requestError: _, ...state}) => state),
]);
