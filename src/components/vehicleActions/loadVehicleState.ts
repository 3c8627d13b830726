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

/** Loads what the workshop knows about a vehicle, unless that is there. Gives false when it cannot be had. */
export async function loadVehicleState(store: Store<RootState>, uuid: string): Promise<boolean> {
  const isLoaded = () => selectReportedVehicle(store.getState())?.uuid === uuid;
  // The first answer may be the one that the card of the vehicle before still waited for.
  for (let attempt = 0; attempt < 2 && !isLoaded(); attempt++) {
    if (!getIsVehicleStateRequestInProgress(store.getState())) {
      store.dispatch(vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid(uuid)}));
    }
    await waitForState(store, state => !getIsVehicleStateRequestInProgress(state));
    if (getIsVehicleStateRequestFailed(store.getState())) return false;
  }
  return isLoaded();
}
