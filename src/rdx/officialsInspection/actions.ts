import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';
import {createAction, createAsyncAction} from '../helpers/actions';

export interface OfficialsInspectionScan {
  vehicleHandle: VehicleHandle;
  isScanned: boolean;
}

/** The success carries the code of the vehicle that was found, if it has one. */
export const officialsInspectionScanAction = createAsyncAction<OfficialsInspectionScan, {uuid: string | null}>(
  '@officialsInspection/SCAN_REQUEST',
);
export const officialsInspectionDismissScanErrorAction = createAction('@officialsInspection/SCAN_DISMISS_ERROR');
