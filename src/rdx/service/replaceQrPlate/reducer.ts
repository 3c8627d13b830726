import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  dismissReplaceQrPlateError,
  replaceQrPlate,
  resetReplaceQRPlateState,
  setReplaceQRPlateReplacementUuid,
  setReplaceQRPlateVehicleIdentifier,
} from './actions';

interface ReplaceQRPlateSlice {
  vehicleId: number | null;
  replacementUuid: string | null;
  replaceQrNetworkState: NetworkRequestState;
  replaceQrError?: Error;
}

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

export const initialReplaceQRPlateState: ReplaceQRPlateSlice = {
  vehicleId: null,
  replacementUuid: null,
  replaceQrNetworkState: NOT_REQUESTED,
};

export const replaceQRPlateReducer = createReducer(initialReplaceQRPlateState, [
  on(setReplaceQRPlateVehicleIdentifier, (state, vehicleId) => ({...state, vehicleId})),
  on(setReplaceQRPlateReplacementUuid, (state, replacementUuid) => ({...state, replacementUuid})),
  on(replaceQrPlate.request, state => ({...state, replaceQrNetworkState: STARTED})),
  on(replaceQrPlate.success, state => ({...state, replaceQrNetworkState: SUCCESS})),
  on(replaceQrPlate.failure, (state, replaceQrError) => ({...state, replaceQrNetworkState: ERROR, replaceQrError})),
  on(dismissReplaceQrPlateError, ({replaceQrError: _, ...state}) => state),
  on(resetReplaceQRPlateState, () => initialReplaceQRPlateState),
]);
