import type {CheckInResult} from '../../gen/didodoVazaz/records/CheckInResult';
import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';
import {createAction, createAsyncAction} from '../helpers/actions';

interface CheckInScanRequest {
  vehicle_handle: VehicleHandle;
  is_scanned: boolean;
}

export const checkInScanResetStateAction = createAction('@checkIn/SCAN_RESET');
export const checkInScanActionAsync = createAsyncAction<CheckInScanRequest, CheckInResult>('@checkIn/SCAN_REQUEST', {
  resetOn: [checkInScanResetStateAction],
  failureTitle: $tk.menu.action.checkIn,
});
export const checkInDismissScanErrorAction = createAction('@checkIn/SCAN_DISMISS_ERROR');
