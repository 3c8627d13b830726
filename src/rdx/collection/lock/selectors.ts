import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectLock = (state: RootState) => state.collection.lock;

export const selectIsChangeLockStateInProgress = (state: RootState) =>
  selectLock(state).requests.unlockForTestState === NetworkRequestState.STARTED ||
  selectLock(state).requests.lockAfterTestRequestState === NetworkRequestState.STARTED;
export const selectChangeLockStateError = (state: RootState) => selectLock(state).requests.error;
export const selectUnlockedUntil = (state: RootState, uuid: string) => selectLock(state).unlockedVehiclesMap[uuid];
