import {useIsFocused} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {isCurrentAppStateActive} from '../../../rdx/appState/selectors';
import type {RootState} from '../../../rdx/rootState';
import {iotStatusAsyncActions} from '../../../rdx/service/iotLogs/actions';
import {selectIsReportVehicleInspectionSucceed} from '../../../rdx/service/reportVehicleInspection/selectors';
import {sparePartsActions} from '../../../rdx/service/spareParts/actions';
import {beingServicedReset} from '../../../rdx/service/transitions/actions';
import {
  selectIsBeingServicedRequestSuccessful,
  selectIsRepairCardLoading,
  selectIsToCollectedV2Successful,
  selectPauseRepairIsSuccessful,
} from '../../../rdx/service/transitions/selectors';
import {fetchVehicleTriageOpenAction} from '../../../rdx/service/triage/actions';
import {selectIsVehicleTriageStartSucceeded} from '../../../rdx/service/triage/selectors';
import {
  getIsVehicleStateRequestFailed,
  getIsVehicleStateRequestSuccessful,
  selectIsVehicleBeingServiced,
  selectReportedVehicle,
} from '../../../rdx/service/vehicleAndReports/selectors';
import {getVehicleDetailsAsyncAction} from '../../../rdx/vehicle/details/actions';
import {selectVehicleDetailsErrorByHandle} from '../../../rdx/vehicle/details/selectors';
import {makeVehicleHandleForUuid} from '../../../rdx/vehicle/vehicleHandles';
import {useLastDefinedValue} from '../../../utils/hooks/useLastDefinedValue';
import {useLatestRef} from '../../../utils/hooks/useLatestRef';

/**
 * Refreshes the card whenever it's focused or the app returns to the foreground, and after actions that change the
 * vehicle.
 */
function useAutomaticRepairCardRefresh(refresh: () => void) {
  const dispatch = useDispatch();
  const latestRefresh = useLatestRef(refresh);
  const isFocused = useIsFocused();
  const latestIsFocused = useLatestRef(isFocused);
  const isActive = useSelector(isCurrentAppStateActive);
  const isSeen = isFocused && isActive;

  const isInspected = useSelector(selectIsReportVehicleInspectionSucceed);
  const wasInspected = useRef(isInspected);
  const shouldSkipNextFocus = useRef(false);
  useEffect(() => {
    // The inspection form reloads the vehicle itself, so skip the refresh when the worker returns from it.
    if (isInspected && !wasInspected.current && !latestIsFocused.current) shouldSkipNextFocus.current = true;
    wasInspected.current = isInspected;
  }, [isInspected, latestIsFocused]);
  useEffect(() => {
    if (!isSeen) return;
    if (shouldSkipNextFocus.current) shouldSkipNextFocus.current = false;
    else latestRefresh.current();
  }, [isSeen, latestRefresh]);

  const isTriageStarted = useSelector(selectIsVehicleTriageStartSucceeded);
  useEffect(() => {
    if (isTriageStarted) latestRefresh.current();
  }, [isTriageStarted, latestRefresh]);

  const isBeingServiced = useSelector(selectIsVehicleBeingServiced);
  const latestIsBeingServiced = useLatestRef(isBeingServiced);
  const isPaused = useSelector(selectPauseRepairIsSuccessful);
  const isEnded = useSelector(selectIsToCollectedV2Successful);
  const isOver = isPaused || isEnded;
  const wasOver = useRef(isOver);
  useEffect(() => {
    // If the card still shows the vehicle as under repair when the worker dismisses the success dialog, the last reload
    // must have failed. Refresh again, or the card would keep offering actions that the server rejects.
    const isStillShown = wasOver.current && latestIsBeingServiced.current;
    wasOver.current = isOver;
    // Returning to the card refreshes it anyway. Refresh here only if the worker is already back on the card when the
    // response arrives.
    if ((isOver || isStillShown) && latestIsFocused.current) latestRefresh.current();
  }, [isOver, latestIsBeingServiced, latestIsFocused, latestRefresh]);

  const isStartOutdated = useSelector(selectIsBeingServicedRequestSuccessful);
  useEffect(() => {
    if (!isStartOutdated || isBeingServiced) return;
    dispatch(beingServicedReset());
    latestRefresh.current();
  }, [isStartOutdated, isBeingServiced, dispatch, latestRefresh]);
}

/** Keeps the card up to date. Refreshes in the background, so that the card is never empty. */
export function useRepairCardRefresh() {
  const dispatch = useDispatch();
  // A foreground reload clears the vehicle. Remember its UUID, so that the mechanic can retry if the reload fails.
  const uuid = useLastDefinedValue(useSelector(selectReportedVehicle)?.uuid);
  const refresh = useCallback(() => {
    if (!uuid) return;
    dispatch(
      getVehicleDetailsAsyncAction.request({
        vehicleHandle: makeVehicleHandleForUuid(uuid),
        inBackground: true,
        isVehicleStateRequired: true,
      }),
    );
    dispatch(fetchVehicleTriageOpenAction.request({vehicle_uuid: uuid}));
    dispatch(sparePartsActions.reload());
  }, [dispatch, uuid]);
  useAutomaticRepairCardRefresh(refresh);
  const isFocused = useLatestRef(useIsFocused());
  const previousUuid = useRef(uuid);
  useEffect(() => {
    // Replacing the QR plate changes the UUID. Refresh if the new UUID arrives when the mechanic is already back on the
    // card.
    if (previousUuid.current && previousUuid.current !== uuid && isFocused.current) refresh();
    previousUuid.current = uuid;
  }, [uuid, refresh, isFocused]);

  const [isPulled, setIsPulled] = useState(false);
  const isCardLoading = useSelector(selectIsRepairCardLoading);
  const isLoaded = useSelector(getIsVehicleStateRequestSuccessful);
  const isFailed = useSelector(getIsVehicleStateRequestFailed);
  // If the details fail to load, the vehicle record isn't requested, so this error also ends the refresh.
  const detailsError = useSelector((state: RootState) =>
    uuid ? selectVehicleDetailsErrorByHandle(state, makeVehicleHandleForUuid(uuid)) : null,
  );
  useEffect(() => {
    if (isLoaded || isFailed || detailsError) setIsPulled(false);
  }, [isLoaded, isFailed, detailsError]);
  const pull = () => {
    setIsPulled(true);
    refresh();
    if (uuid) dispatch(iotStatusAsyncActions.request({vehicle_uuid: uuid}));
  };
  return {refresh, refreshControl: {refreshing: isCardLoading && isPulled, onRefresh: pull}};
}
