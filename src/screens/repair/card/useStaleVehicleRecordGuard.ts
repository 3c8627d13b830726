import {useDispatch, useSelector} from 'react-redux';

import {selectIsRepairCardLoading} from '../../../rdx/service/transitions/selectors';
import {vehicleStateAsyncActions} from '../../../rdx/service/vehicleAndReports/actions';
import {selectReportedVehicle, selectUpToDateVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {makeVehicleHandleForUuid} from '../../../rdx/vehicle/vehicleHandles';
import {useLastDefinedValue} from '../../../utils/hooks/useLastDefinedValue';

/** Makes sure that the actions on the card use an up-to-date vehicle record. */
export function useStaleVehicleRecordGuard() {
  const dispatch = useDispatch();
  const isCardLoading = useSelector(selectIsRepairCardLoading);
  const isUpToDate = Boolean(useSelector(selectUpToDateVehicle));
  const uuid = useLastDefinedValue(useSelector(selectReportedVehicle)?.uuid);
  const loadRecord = () => {
    if (!uuid) return;
    dispatch(vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid(uuid), inBackground: true}));
  };
  /**
   * Wraps a press handler. If the record is outdated, a press only reloads it, because the action may no longer be
   * possible.
   */
  const ifUpToDate =
    <Args extends unknown[]>(callback: (...args: Args) => void) =>
    (...args: Args) => {
      if (isCardLoading) return;
      if (isUpToDate) callback(...args);
      else loadRecord();
    };
  return {loadRecord, ifUpToDate};
}
