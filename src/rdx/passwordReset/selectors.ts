import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

const selectRequestReset = (state: RootState) => state.passwordReset.requestReset;
const selectReset = (state: RootState) => state.passwordReset.reset;

export const selectIsPasswordResetRequestInProgress = (state: RootState) =>
  selectRequestReset(state).requestState === NetworkRequestState.STARTED;
export const selectIsPasswordResetRequestSucceed = (state: RootState) =>
  selectRequestReset(state).requestState === NetworkRequestState.SUCCESS;
export const selectPasswordResetRequestError = (state: RootState) => selectRequestReset(state).requestError;

export const selectIsPasswordResetInProgress = (state: RootState) =>
  selectReset(state).requestState === NetworkRequestState.STARTED;
export const selectIsPasswordResetSucceed = (state: RootState) =>
  selectReset(state).requestState === NetworkRequestState.SUCCESS;
export const selectPasswordResetError = (state: RootState) => selectReset(state).requestError;
