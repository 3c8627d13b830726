import type {RepairHistoryEntry} from '../../../gen/didodoVazaz/records/RepairHistoryEntry';
import {createReducer, keepIfEqual, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {dismissRepairHistoryErrorAction, getRepairHistoryAsyncAction} from './actions';

interface RepairHistorySlice {
  /** Whose history this is. */
  vehicleUuid?: string;
  repairHistoryList: RepairHistoryEntry[];
  repairHistoryNetworkState: NetworkRequestState;
  error?: Error;
}

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;
const initialState: RepairHistorySlice = {repairHistoryList: [], repairHistoryNetworkState: NOT_REQUESTED};

export const repairHistoryReducer = createReducer(initialState, [
  on(getRepairHistoryAsyncAction.request, ({vehicleUuid, repairHistoryList}, {vehicle_uuid}) => ({
    vehicleUuid: vehicle_uuid,
    repairHistoryList: vehicleUuid === vehicle_uuid ? repairHistoryList : [],
    repairHistoryNetworkState: STARTED,
  })),
  on(getRepairHistoryAsyncAction.success, (state, list) => ({
    ...state,
    repairHistoryList: keepIfEqual(state.repairHistoryList, list),
    repairHistoryNetworkState: SUCCESS,
  })),
  on(getRepairHistoryAsyncAction.failure, (state, error) => ({...state, repairHistoryNetworkState: ERROR, error})),
  on(dismissRepairHistoryErrorAction, ({error: _, ...state}) => ({
    ...state,
    repairHistoryNetworkState: NOT_REQUESTED,
  })),
]);
