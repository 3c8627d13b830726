import type {IotLogEntry, IotStatus} from '../../../gen/didodoVazaz/records/IotStatus';
import {createReducer, keepPreviousIfEqual, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {vehicleStateForRepairAsyncActions} from '../vehicleAndReports/actions';
import {dismissIotLogsRequestErrorAction, iotStatusAsyncActions} from './actions';

interface IotLogsSlice {
  /** Vehicle that the status and errors belong to. */
  vehicleUuid?: string;
  isFreshUpdate: boolean;
  iotStatus?: IotStatus;
  iotErrors?: IotLogEntry[];
  networkRequestState: NetworkRequestState;
  error?: Error;
}

export const initialState: IotLogsSlice = {
  isFreshUpdate: false,
  networkRequestState: NetworkRequestState.NOT_REQUESTED,
};

export const iotLogsReducer = createReducer(initialState, [
  on(iotStatusAsyncActions.request, (state, {vehicle_uuid}) => ({
    ...(state.vehicleUuid === vehicle_uuid ? state : {...initialState, vehicleUuid: vehicle_uuid}),
    networkRequestState: NetworkRequestState.STARTED,
  })),
  on(iotStatusAsyncActions.success, (state, {status, display_errors, isFreshUpdate}) => ({
    ...state,
    networkRequestState: NetworkRequestState.SUCCESS,
    iotStatus: keepPreviousIfEqual(state.iotStatus, status),
    iotErrors: keepPreviousIfEqual(state.iotErrors, display_errors ?? []),
    isFreshUpdate,
  })),
  on(iotStatusAsyncActions.failure, (state, error) => ({
    ...state,
    networkRequestState: NetworkRequestState.ERROR,
    error,
  })),
  // If the mechanic scans the same vehicle again, the status from the previous repair may be outdated.
  on(vehicleStateForRepairAsyncActions.request, () => initialState),
  on(dismissIotLogsRequestErrorAction, ({error: _, ...state}) => state),
]);
