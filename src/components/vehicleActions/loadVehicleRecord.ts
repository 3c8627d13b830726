import type {Store} from 'redux';

import type {RootState} from '../../rdx/rootState';
import {vehicleStateAsyncActions} from '../../rdx/service/vehicleAndReports/actions';
import {
  getIsVehicleStateRequestFailed,
  getIsVehicleStateRequestInProgress,
  selectReportedVehicle,
} from '../../rdx/service/vehicleAndReports/selectors';
import {waitForState} from '../../rdx/store/waitForState';
import {makeVehicleHandleForUuid} from '../../rdx/vehicle/vehicleHandles';

/** Loads the workshop's record of a vehicle, unless it is already loaded. Returns false if it can't be loaded. */
export async function loadVehicleRecord(store: Store<RootState>, uuid: string): Promise<boolean> {
  const isLoaded = () => selectReportedVehicle(store.getState())?.uuid === uuid;
  // A request for another vehicle may still be in flight. In that case, the first attempt only waits for that request,
  // and a second attempt is needed to load this vehicle.
  for (let attempt = 0; attempt < 2 && !isLoaded(); attempt++) {
    if (!getIsVehicleStateRequestInProgress(store.getState())) {
      store.dispatch(vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid(uuid)}));
    }
    await waitForState(store, state => !getIsVehicleStateRequestInProgress(state));
    if (getIsVehicleStateRequestFailed(store.getState())) return false;
  }
  return isLoaded();
}
