import type {RepairHistoryEntry} from '../../../gen/didodoVazaz/records/RepairHistoryEntry';
import {createReducer, createRequestFieldHandlers, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {dismissRepairHistoryErrorAction, getRepairHistoryAsyncAction} from './actions';

interface RepairHistorySlice {
  vehicleUuid?: string;
  repairHistoryList: RepairHistoryEntry[];
  repairHistoryNetworkState: NetworkRequestState;
  error?: Error;
}

const initialState: RepairHistorySlice = {
  repairHistoryList: [],
  repairHistoryNetworkState: NetworkRequestState.NOT_REQUESTED,
};

export const repairHistoryReducer = createReducer(initialState, [
  ...createRequestFieldHandlers(initialState, getRepairHistoryAsyncAction, {
    requestState: 'repairHistoryNetworkState',
    error: 'error',
    response: 'repairHistoryList',
    dismissErrorOn: dismissRepairHistoryErrorAction,
  }),
  on(getRepairHistoryAsyncAction.request, (state, {vehicle_uuid}) => ({
    ...state,
    vehicleUuid: vehicle_uuid,
    repairHistoryList: state.vehicleUuid === vehicle_uuid ? state.repairHistoryList : [],
  })),
]);
