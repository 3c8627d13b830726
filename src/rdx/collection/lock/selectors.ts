import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectLock = (state: RootState) => state.collection.lock;

export const selectIsChangeLockStateInProgress = (state: RootState) =>
  selectLock(state).unlockForTestState === NetworkRequestState.STARTED ||
  selectLock(state).lockAfterTestRequestState === NetworkRequestState.STARTED;
export const selectChangeLockStateError = (state: RootState) => selectLock(state).error;
export const selectUnlockedUntil = (state: RootState, uuid: string) => selectLock(state).unlockedVehiclesMap[uuid];
