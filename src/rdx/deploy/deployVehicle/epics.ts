import {combineEpics} from 'redux-observable';
import {filter, map} from 'rxjs';

import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import {evaluateRebalanceTaskFailConditionAsyncAction} from '../../rebalance/actions';
import {
  selectIsRebalancePossibleWithoutErrors,
  selectRebalanceTaskFailConditionsVehicleIsScanned,
  selectRebalanceTaskFailConditionsVehicleUuid,
} from '../../rebalance/selectors';
import {showUndoPopupAction} from '../../undoPopup/actions';
import {removeSelectedVehicleAction} from '../../vehicle/actions';
import {createSelectedVehicleReloadActions} from '../../vehicle/details/createSelectedVehicleReloadActions';
import {selectVehicleDetailsByUuid} from '../../vehicle/details/selectors';
import {selectIsUUIDTheSameAsSelected} from '../../vehicle/selectors';
import {removeDeployedVehicleFromCollectedListAction} from '../collectedVehicles/actions';
import {deployVehicleAsyncAction, deployVehicleShowErrorAction} from './actions';

const {success, failure} = deployVehicleAsyncAction;

/**
 * Books and deploys the vehicle in a single function, so that the second call is made even if another deployment starts
 * in between. Otherwise, the vehicle would stay booked without being deployed.
 */
const deployVehicleEpic = createRequestEpic(
  deployVehicleAsyncAction,
  async ({vehicleUuid, isScanned}, {serverApi}) => {
    await serverApi.rentalOrderCharger.deployBookForDeployment({vehicle_uuid: vehicleUuid});
    await serverApi.rentalOrderCharger.deployDeployed({
      vehicle_uuid: vehicleUuid,
      ...(isScanned !== undefined && {is_scanned: isScanned}),
    });
    return {vehicleUuid};
  },
  {reload: ({vehicleUuid}, state) => createSelectedVehicleReloadActions(vehicleUuid, state)},
);

/**
 * Deploys the vehicle if the rebalance check has found no problems. If the check request itself fails, deploys the
 * vehicle anyway, because that failure must not block the worker.
 */
const deployAfterRebalanceCheckEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(
      action =>
        evaluateRebalanceTaskFailConditionAsyncAction.failure.match(action) ||
        (evaluateRebalanceTaskFailConditionAsyncAction.success.match(action) &&
          selectIsRebalancePossibleWithoutErrors(state$.value)),
    ),
    map(() => selectRebalanceTaskFailConditionsVehicleUuid(state$.value)),
    filter(vehicleUuid => vehicleUuid !== null),
    map(vehicleUuid =>
      deployVehicleAsyncAction.request({
        vehicleUuid,
        isScanned: Boolean(selectRebalanceTaskFailConditionsVehicleIsScanned(state$.value)),
      }),
    ),
  );

export const deployEpics = combineEpics(deployVehicleEpic, deployAfterRebalanceCheckEpic);

export const showUndoMessageIfDeploymentSuccessEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(success),
    map(() => showUndoPopupAction()),
  );

export const removeSelectedVehicleIfDeploymentSuccessEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(success),
    // Don't close the card of another vehicle that the worker has selected in the meantime.
    filter(({payload}) => selectIsUUIDTheSameAsSelected(state$.value, payload.vehicleUuid)),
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
