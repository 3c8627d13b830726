import type {RepairHistoryEntry} from '../../../gen/didodoVazaz/records/RepairHistoryEntry';
import {createAction, createAsyncAction} from '../../helpers/actions';

export const getRepairHistoryAsyncAction = createAsyncAction<{vehicle_uuid: string}, RepairHistoryEntry[]>(
  '@service/REQUEST_GET_REPAIR_HISTORY_START',
);
export const getRepairHistoryAction = (vehicle_uuid: string) => getRepairHistoryAsyncAction.request({vehicle_uuid});
export const dismissRepairHistoryErrorAction = createAction('@service/REQUEST_GET_REPAIR_HISTORY_DISMISS_ERROR');
