import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectCollectVehicleSlice = (state: RootState) => state.collection.collectVehicle;

export const getIsCollectionInProgress = (state: RootState) =>
  selectCollectVehicleSlice(state).collectionRequestState === NetworkRequestState.STARTED;
export const selectIsVehicleActionPending = (state: RootState) =>
  !!selectCollectVehicleSlice(state).isVehicleActionPending;
/** False while a collect request is pending, because the backend would reject a second one for the same vehicle. */
export const selectCanCollectVehicle = (state: RootState) =>
  !getIsCollectionInProgress(state) && !selectIsVehicleActionPending(state);
export const selectShouldScanBeforeCollect = (state: RootState) =>
  selectCollectVehicleSlice(state).shouldScanBeforeCollect;
export const selectCollectionError = (state: RootState) => selectCollectVehicleSlice(state).collectionError;
export const getLastCollectedVehicleUuid = (state: RootState) =>
  selectCollectVehicleSlice(state).lastSuccessfulCollectionUuid;
export const getAttemptedCollectionUuid = (state: RootState) =>
  selectCollectVehicleSlice(state).attemptedCollectionUuid;
