import {useIsFocused} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {isCurrentAppStateActive} from '../../../rdx/appState/selectors';
import type {RootState} from '../../../rdx/rootState';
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
import {useLastDefined} from '../../../utils/hooks/useLastDefined';
import {useLatest} from '../../../utils/hooks/useLatest';

/** Once for each time the card gets focus or the app comes back to it, and after what changes the vehicle. */
function useAutomaticRepairCardRefresh(refresh: () => void) {
  const dispatch = useDispatch();
  const latestRefresh = useLatest(refresh);
  const isFocused = useIsFocused();
  const latestIsFocused = useLatest(isFocused);
  const isActive = useSelector(isCurrentAppStateActive);
  const isSeen = isFocused && isActive;

  const isInspected = useSelector(selectIsReportVehicleInspectionSucceed);
  const wasInspected = useRef(isInspected);
  const shouldSkipNextFocus = useRef(false);
  useEffect(() => {
    // An inspection reloads the vehicle itself.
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
  const latestIsBeingServiced = useLatest(isBeingServiced);
  const isPaused = useSelector(selectPauseRepairIsSuccessful);
  const isEnded = useSelector(selectIsToCollectedV2Successful);
  const isOver = isPaused || isEnded;
  const wasOver = useRef(isOver);
  useEffect(() => {
    // The reload for it may have got lost, and the card would go on offering what the backend refuses.
    const isStillShown = wasOver.current && latestIsBeingServiced.current;
    wasOver.current = isOver;
    // The answer may also come after its summary was left.
    if ((isOver || isStillShown) && latestIsFocused.current) latestRefresh.current();
  }, [isOver, latestIsBeingServiced, latestIsFocused, latestRefresh]);

  const isStartOutdated = useSelector(selectIsBeingServicedRequestSuccessful);
  useEffect(() => {
    if (!isStartOutdated || isBeingServiced) return;
    dispatch(beingServicedReset());
    latestRefresh.current();
  }, [isStartOutdated, isBeingServiced, dispatch, latestRefresh]);
}

/** Keeps the card fresh without ever emptying it. */
export function useRepairCardRefresh() {
  const dispatch = useDispatch();
  // A reload in the foreground empties the card; when it fails, the mechanic must be able to load the vehicle again.
  const uuid = useLastDefined(useSelector(selectReportedVehicle)?.uuid);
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
  const isFocused = useLatest(useIsFocused());
  const previousUuid = useRef(uuid);
  useEffect(() => {
    // Its new code may be confirmed only after the mechanic is back.
    if (previousUuid.current && previousUuid.current !== uuid && isFocused.current) refresh();
    previousUuid.current = uuid;
  }, [uuid, refresh, isFocused]);

  const [isPulled, setIsPulled] = useState(false);
  const isCardLoading = useSelector(selectIsRepairCardLoading);
  const isLoaded = useSelector(getIsVehicleStateRequestSuccessful);
  const isFailed = useSelector(getIsVehicleStateRequestFailed);
  // Without the details the record is not asked for.
  const detailsError = useSelector((state: RootState) =>
    uuid ? selectVehicleDetailsErrorByHandle(state, makeVehicleHandleForUuid(uuid)) : null,
  );
  useEffect(() => {
    if (isLoaded || isFailed || detailsError) setIsPulled(false);
  }, [isLoaded, isFailed, detailsError]);
  const pull = () => {
    setIsPulled(true);
    refresh();
  };
  return {refresh, refreshControl: {refreshing: isCardLoading && isPulled, onRefresh: pull}};
}
