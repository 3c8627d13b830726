import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectCollectionLockSlice = (state: RootState) => state.collection.lock;

export const selectIsChangeLockStateInProgress = (state: RootState) =>
  selectCollectionLockSlice(state).requests.unlockForTestState === NetworkRequestState.STARTED ||
  selectCollectionLockSlice(state).requests.lockAfterTestRequestState === NetworkRequestState.STARTED;
export const selectChangeLockStateError = (state: RootState) => selectCollectionLockSlice(state).requests.error;
export const selectUnlockedUntil = (state: RootState, uuid: string) =>
  selectCollectionLockSlice(state).unlockedVehiclesMap[uuid];
