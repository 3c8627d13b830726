import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {
  selectIsRepairCardLoading,
  selectIsToCollectedV2Successful,
  selectPauseRepairIsSuccessful,
} from '../../../rdx/service/transitions/selectors';
import {vehicleStateAsyncActions} from '../../../rdx/service/vehicleAndReports/actions';
import {
  getIsVehicleStateRequestSuccessful,
  selectReportedVehicle,
  selectUpToDateVehicle,
} from '../../../rdx/service/vehicleAndReports/selectors';
import {makeVehicleHandleForUuid} from '../../../rdx/vehicle/vehicleHandles';
import {useLastDefinedValue} from '../../../utils/hooks/useLastDefinedValue';
import {useOnBecomingTrue} from '../../../utils/hooks/useOnBecomingTrue';

/** Makes sure that the actions on the card use an up-to-date vehicle record. */
export function useStaleVehicleRecordGuard() {
  const dispatch = useDispatch();
  const isCardLoading = useSelector(selectIsRepairCardLoading);
  const hasUpToDateRecord = Boolean(useSelector(selectUpToDateVehicle));
  const isRecordLoaded = useSelector(getIsVehicleStateRequestSuccessful);
  const isPaused = useSelector(selectPauseRepairIsSuccessful);
  const isEnded = useSelector(selectIsToCollectedV2Successful);
  const uuid = useLastDefinedValue(useSelector(selectReportedVehicle)?.uuid);
  const loadRecord = () => {
    if (!uuid) return;
    const vehicle_handle = makeVehicleHandleForUuid(uuid);
    dispatch(vehicleStateAsyncActions.request({vehicle_handle, inBackground: true, isOutdated: true}));
  };
  // After a repair was paused or ended, the card shows the vehicle as under repair until its record has been reloaded.
  // During that time, the mechanic must not be able to pause or end the repair again.
  const [isRepairOver, setIsRepairOver] = useState(false);
  useOnBecomingTrue(isPaused || isEnded, () => setIsRepairOver(true));
  useOnBecomingTrue(isRecordLoaded, () => setIsRepairOver(false));
  /**
   * Wraps a press handler. If the record is outdated, a press only reloads it, because the action may no longer be
   * possible.
   */
  const ifUpToDate =
    <Args extends unknown[]>(callback: (...args: Args) => void) =>
    (...args: Args) => {
      if (isCardLoading) return;
      if (hasUpToDateRecord && !isRepairOver) callback(...args);
      else loadRecord();
    };
  return {loadRecord, ifUpToDate};
}
