import {useIsFocused} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {useFocusAndForegroundEffect} from '../../../components/screen/useFocusAndForegroundEffect';
import type {RootState} from '../../../rdx/rootState';
import {createVehicleReload} from '../../../rdx/service/createVehicleReload';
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
import {selectVehicleDetailsErrorByHandle} from '../../../rdx/vehicle/details/selectors';
import {makeVehicleHandleForUuid} from '../../../rdx/vehicle/vehicleHandles';
import {useLastDefinedValue} from '../../../utils/hooks/useLastDefinedValue';
import {useOnBecomingTrue} from '../../../utils/hooks/useOnBecomingTrue';

/**
 * Refreshes the card whenever it's focused or the app returns to the foreground, and after actions that change the
 * vehicle.
 */
function useAutomaticRepairCardRefresh(refresh: () => void) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isInspected = useSelector(selectIsReportVehicleInspectionSucceed);
  const isTriageStarted = useSelector(selectIsVehicleTriageStartSucceeded);
  const isRepairStarted = useSelector(selectIsBeingServicedRequestSuccessful);
  const isBeingServiced = useSelector(selectIsVehicleBeingServiced);
  const isPaused = useSelector(selectPauseRepairIsSuccessful);
  const isEnded = useSelector(selectIsToCollectedV2Successful);
  const shouldSkipNextFocus = useRef(false);

  // `refresh` changes with the vehicle's UUID, so this also refreshes the card after its QR plate was replaced.
  const onFocus = useCallback(() => {
    if (shouldSkipNextFocus.current) shouldSkipNextFocus.current = false;
    else refresh();
  }, [refresh]);
  useFocusAndForegroundEffect({onFocus});
  useOnBecomingTrue(isInspected, () => {
    // The inspection form reloads the vehicle itself, so skip the refresh when the worker returns from it.
    if (!isFocused) shouldSkipNextFocus.current = true;
  });
  useOnBecomingTrue(isTriageStarted, refresh);
  useOnBecomingTrue(isRepairStarted && !isBeingServiced, () => {
    dispatch(beingServicedReset());
    refresh();
  });
  useOnBecomingTrue(isPaused || isEnded, () => {
    // If the worker is still on the summary, returning to the card refreshes it.
    if (isFocused) refresh();
  });
}

/** Keeps the card up to date. Refreshes in the background, so that the card is never empty. */
export function useRepairCardRefresh() {
  const dispatch = useDispatch();
  const vehicle = useSelector(selectReportedVehicle);
  // A foreground reload clears the vehicle. Remember its UUID, so that the mechanic can retry if the reload fails.
  const uuid = useLastDefinedValue(vehicle?.uuid);
  const refresh = useCallback(() => {
    if (!uuid) return;
    dispatch(createVehicleReload(uuid));
    dispatch(fetchVehicleTriageOpenAction.request({vehicle_uuid: uuid}));
    dispatch(sparePartsActions.reload());
  }, [dispatch, uuid]);
  useAutomaticRepairCardRefresh(refresh);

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
