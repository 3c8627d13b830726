import {filter, map} from 'rxjs';

import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {showUndoPopupAction} from '../undoPopup/actions';
import {removeSelectedVehicleAction} from '../vehicle/actions';
import {selectVehicleDetailsByUuid} from '../vehicle/details/selectors';
import {
  deployVehicleAsyncAction,
  deployVehicleShowErrorAction,
  removeDeployedVehicleFromCollectedListAction,
} from './actions';

const {success, failure} = deployVehicleAsyncAction;

/** Both calls are one operation: a newer deploy drops its outcome, but leaves no vehicle booked and not deployed. */
export const deployVehicleEpic = createRequestEpic(
  deployVehicleAsyncAction,
  async ({vehicleUuid, isScanned}, {serverApi}) => {
    await serverApi.rentalOrderCharger.deployBookForDeployment({vehicle_uuid: vehicleUuid});
    await serverApi.rentalOrderCharger.deployDeployed({
      vehicle_uuid: vehicleUuid,
      ...(isScanned !== undefined && {is_scanned: isScanned}),
    });
    return {vehicleUuid};
  },
);

export const showUndoMessageIfDeploymentSuccessEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(success),
    map(() => showUndoPopupAction()),
  );

export const removeSelectedVehicleIfDeploymentSuccessEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(success),
    map(() => removeSelectedVehicleAction()),
  );

export const updateCollectedVehiclesListOnDeploymentSuccessEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(success),
    map(({payload}) => selectVehicleDetailsByUuid(state$.value, payload.vehicleUuid)),
    filter(details => details !== null),
    map(({vehicle_id: id}) => removeDeployedVehicleFromCollectedListAction(id)),
  );

export const showDeploymentErrorOnDeploymentFailureEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(failure),
    map(({payload: error}) => deployVehicleShowErrorAction(error)),
  );
