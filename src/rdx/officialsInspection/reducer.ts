import {VehicleHandleType} from '../../gen/didodoVazaz/enums/VehicleHandleType';
import {createReducer, createRequestFieldHandlers, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {officialsInspectionDismissScanErrorAction, officialsInspectionScanAction} from './actions';

interface OfficialsInspectionState {
  lastScannedIdentifier: string | null;
  requestState: NetworkRequestState;
  requestError?: Error;
}

const initialState: OfficialsInspectionState = {
  lastScannedIdentifier: null,
  requestState: NetworkRequestState.NOT_REQUESTED,
};

export const officialsInspectionReducer = createReducer(initialState, [
  ...createRequestFieldHandlers(initialState, officialsInspectionScanAction, {
    requestState: 'requestState',
    error: 'requestError',
    dismissErrorOn: officialsInspectionDismissScanErrorAction,
  }),
  on(officialsInspectionScanAction.request, (state, {vehicleHandle: {type, value}}) => ({
    ...state,
    // Only store codes, not frame numbers. After the scan of a frame number, the response contains the vehicle's code.
    lastScannedIdentifier: type === VehicleHandleType.UUID ? String(value) : null,
  })),
  on(officialsInspectionScanAction.success, (state, {uuid}) => ({...state, lastScannedIdentifier: uuid})),
]);
