import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {isRecentEnoughToUndo} from '../../undoPopup/isRecentEnoughToUndo';

const selectCollectVehicleSlice = (state: RootState) => state.collection.collectVehicle;

export const getIsCollectionInProgress = (state: RootState) =>
  selectCollectVehicleSlice(state).collectionRequestState === NetworkRequestState.STARTED;
export const selectIsVehicleActionPending = (state: RootState) =>
  !!selectCollectVehicleSlice(state).isVehicleActionPending;
/**
 * False while a vehicle is being collected, or while the app is still checking whether it can be collected or deployed.
 * Otherwise, a second tap would send a second request, which the backend would reject.
 */
export const selectCanCollectVehicle = (state: RootState) =>
  !getIsCollectionInProgress(state) && !selectIsVehicleActionPending(state);
export const selectShouldScanBeforeCollect = (state: RootState) =>
  selectCollectVehicleSlice(state).shouldScanBeforeCollect;
export const selectCollectionError = (state: RootState) => selectCollectVehicleSlice(state).collectionError;
export const getLastCollectedVehicleUuid = (state: RootState) =>
  selectCollectVehicleSlice(state).lastSuccessfulCollectionUuid;
export const selectRecentlyCollectedVehicleUuid = (state: RootState) =>
  isRecentEnoughToUndo(selectCollectVehicleSlice(state).lastSuccessfulCollectionAt)
    ? getLastCollectedVehicleUuid(state)
    : undefined;
export const getAttemptedCollectionUuid = (state: RootState) =>
  selectCollectVehicleSlice(state).attemptedCollectionUuid;
