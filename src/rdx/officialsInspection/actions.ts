import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';
import {createAction, createAsyncAction} from '../helpers/actions';

export interface OfficialsInspectionScanRequest {
  vehicleHandle: VehicleHandle;
  isScanned: boolean;
}

/** The success payload contains the code of the scanned vehicle, or null if it has none. */
export const officialsInspectionScanAction = createAsyncAction<OfficialsInspectionScanRequest, {uuid: string | null}>(
  '@officialsInspection/SCAN_REQUEST',
);
export const officialsInspectionDismissScanErrorAction = createAction('@officialsInspection/SCAN_DISMISS_ERROR');
