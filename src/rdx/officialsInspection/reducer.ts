import {VehicleHandleType} from '../../gen/didodoVazaz/enums/VehicleHandleType';
import {createReducer, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {officialsInspectionDismissScanErrorAction, officialsInspectionScanAction} from './actions';

interface OfficialsInspectionState {
  lastScannedIdentifier: string | null;
  requestState: NetworkRequestState;
  requestError?: Error;
}

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

export const officialsInspectionReducer = createReducer<OfficialsInspectionState>(
  {lastScannedIdentifier: null, requestState: NOT_REQUESTED},
  [
    on(officialsInspectionScanAction.request, (_state, {vehicleHandle: {type, value}}) => ({
      // A frame number is no code: the vehicle's own comes with the answer.
      lastScannedIdentifier: type === VehicleHandleType.UUID ? String(value) : null,
      requestState: STARTED,
    })),
    on(officialsInspectionScanAction.success, (state, {uuid}) => ({
      ...state,
      lastScannedIdentifier: uuid,
      requestState: SUCCESS,
    })),
    on(officialsInspectionScanAction.failure, (state, requestError) => ({
      ...state,
      requestState: ERROR,
      requestError,
    })),
    on(officialsInspectionDismissScanErrorAction, ({requestError: _, ...state}) => ({
      ...state,
      requestState: NOT_REQUESTED,
    })),
  ],
);
