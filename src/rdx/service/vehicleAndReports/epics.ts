import {combineEpics} from 'redux-observable';
import {mergeMap} from 'rxjs';

import {createRefetchEpic} from '../../helpers/createRefetchEpic';
import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import {createVehicleRecordReloadActions} from '../createVehicleRecordReloadActions';
import {missingPartLogs} from '../spareParts/usedAndMissingPartLogs';
import {issueChangeActions, vehicleStateAsyncActions, vehicleStateForRepairAsyncActions} from './actions';
import {selectUpToDateVehicle} from './selectors';

export const vehicleStateForRepairEpic = createRequestEpic(
  vehicleStateForRepairAsyncActions,
  ({is_scanned, vehicle_handle}, {serverApi}) =>
    serverApi.rentalOrderCharger.serviceGetVehicleState({is_scanned, vehicle_handle}),
);

export const getVehicleStateEpic = createRequestEpic(
  vehicleStateAsyncActions,
  ({isOutdated: _, ...payload}, {serverApi}) =>
    // The record contains the counts of missing parts, so wait until all pending logs of missing parts have been sent.
    // Otherwise, the counts could be outdated.
    missingPartLogs.fetchCounts(String(payload.vehicle_handle.value), () =>
      serverApi.rentalOrderCharger.serviceGetVehicleState(payload),
    ),
);

const issueChangeSuccessActions = issueChangeActions.map(({success}) => success);

/**
 * Reloads the record if it was requested before the server had processed the worker's change, because it may not contain
 * the change.
 */
export const reloadVehicleStateAfterIssueChangeEpic: AppEpic = combineEpics(
  createRefetchEpic(vehicleStateAsyncActions, issueChangeSuccessActions),
  (action$, state$) =>
    action$.pipe(
      ofAction(...issueChangeSuccessActions),
      mergeMap(() => {
        // If the record hasn't been loaded since the change was sent, it's already marked as outdated.
        const uuid = selectUpToDateVehicle(state$.value)?.uuid;
        return uuid ? createVehicleRecordReloadActions({vehicle_uuid: uuid}, state$.value) : [];
      }),
    ),
);
