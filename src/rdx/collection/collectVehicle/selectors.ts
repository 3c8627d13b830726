import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectCollectVehicle = (state: RootState) => state.collection.collectVehicle;

export const getIsCollectionInProgress = (state: RootState) =>
  selectCollectVehicle(state).collectionRequestState === NetworkRequestState.STARTED;
export const selectIsActionWaiting = (state: RootState) => !!selectCollectVehicle(state).isActionWaiting;
/** One at a time: the backend would refuse what it has just granted. */
export const selectCanCollect = (state: RootState) =>
  !getIsCollectionInProgress(state) && !selectIsActionWaiting(state);
export const selectShouldScanBeforeCollect = (state: RootState) => selectCollectVehicle(state).shouldScanBeforeCollect;
export const selectCollectionError = (state: RootState) => selectCollectVehicle(state).collectionError;
export const getLastCollectedVehicleUuid = (state: RootState) =>
  selectCollectVehicle(state).lastSuccessfulCollectionUuid;
export const getAttemptedCollectionUuid = (state: RootState) => selectCollectVehicle(state).attemptedCollectionUuid;
