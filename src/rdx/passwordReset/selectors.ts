import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

const selectPasswordResetRequestSlice = (state: RootState) => state.passwordReset.requestReset;
const selectPasswordResetSlice = (state: RootState) => state.passwordReset.reset;

export const selectIsPasswordResetRequestInProgress = (state: RootState) =>
  selectPasswordResetRequestSlice(state).requestState === NetworkRequestState.STARTED;
export const selectIsPasswordResetRequestSucceed = (state: RootState) =>
  selectPasswordResetRequestSlice(state).requestState === NetworkRequestState.SUCCESS;
export const selectPasswordResetRequestError = (state: RootState) =>
  selectPasswordResetRequestSlice(state).requestError;

export const selectIsPasswordResetInProgress = (state: RootState) =>
  selectPasswordResetSlice(state).requestState === NetworkRequestState.STARTED;
export const selectIsPasswordResetSucceed = (state: RootState) =>
  selectPasswordResetSlice(state).requestState === NetworkRequestState.SUCCESS;
export const selectPasswordResetError = (state: RootState) => selectPasswordResetSlice(state).requestError;
