import {useDispatch, useSelector, useStore} from 'react-redux';

import type {RootState} from '../../../rdx/rootState';
import {selectIsRepairCardLoading} from '../../../rdx/service/transitions/selectors';
import {vehicleStateAsyncActions} from '../../../rdx/service/vehicleAndReports/actions';
import {selectReportedVehicle, selectUpToDateVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {makeVehicleHandleForUuid} from '../../../rdx/vehicle/vehicleHandles';
import {useLastDefined} from '../../../utils/hooks/useLastDefined';

/** Whatever the card offers to do asks here whether what it shows is true. */
export function useUpToDateRecord() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const uuid = useLastDefined(useSelector(selectReportedVehicle)?.uuid);
  const loadRecord = () => {
    if (!uuid) return;
    dispatch(vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid(uuid), inBackground: true}));
  };
  /** A press on an outdated card only loads it: what was pressed may have no use any more. */
  const ifUpToDate =
    <Args extends unknown[]>(callback: (...args: Args) => void) =>
    (...args: Args) => {
      const state = store.getState();
      // A second press can come before the next drawing.
      if (selectIsRepairCardLoading(state)) return;
      if (selectUpToDateVehicle(state)) callback(...args);
      else loadRecord();
    };
  return {loadRecord, ifUpToDate};
}
