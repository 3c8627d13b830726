import type {CheckInResult} from '../../gen/didodoVazaz/records/CheckInResult';
import {createReducer, createRequestFieldHandlers, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {checkInDismissScanErrorAction, checkInScanActionAsync} from './actions';

interface CheckInSlice {
  /** Vehicle code or frame number from the latest check-in request. */
  checkInLastScannedIdentifier: string | null;
  checkInScanNetworkState: NetworkRequestState;
  checkInScanError: Error | null;
  checkInScanResult: CheckInResult | null;
  /** Vehicle codes and frame numbers that have been checked in since the worker opened the screen. */
  checkedInIdentifiers: (string | null)[];
}

const initialState: CheckInSlice = {
  checkInLastScannedIdentifier: null,
  checkInScanNetworkState: NetworkRequestState.NOT_REQUESTED,
  checkInScanError: null,
  checkInScanResult: null,
  checkedInIdentifiers: [],
};

export const checkInReducer = createReducer(initialState, [
  ...createRequestFieldHandlers(initialState, checkInScanActionAsync, {
    requestState: 'checkInScanNetworkState',
    error: 'checkInScanError',
  }),
  on(checkInScanActionAsync.request, (state, {vehicle_handle}) => ({
    ...state,
    checkInLastScannedIdentifier: String(vehicle_handle.value),
  })),
  on(checkInScanActionAsync.success, (state, checkInScanResult) => ({
    ...state,
    checkInScanResult,
    checkedInIdentifiers: [...state.checkedInIdentifiers, state.checkInLastScannedIdentifier],
  })),
  on(checkInDismissScanErrorAction, state => ({...state, checkInScanError: null})),
]);
