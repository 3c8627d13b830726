import {filter, map} from 'rxjs';

import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import {askAfterCalls} from '../../helpers/logInOrder';
import {makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {unsettledMissingLogs} from '../spareParts/unsettledLogs';
import {beingServicedAsyncActions, sendToWaitingForServiceAsyncAction} from '../transitions/actions';
import {vehicleStateAsyncActions, vehicleStateForRepairAsyncActions} from './actions';
import {selectReportedVehicle} from './selectors';

export const vehicleStateForRepairEpic = createRequestEpic(
  vehicleStateForRepairAsyncActions,
  ({is_scanned, vehicle_handle}, {serverApi}) =>
    serverApi.rentalOrderCharger.serviceGetVehicleState({is_scanned, vehicle_handle}),
);

export const getVehicleStateEpic = createRequestEpic(
  vehicleStateAsyncActions,
  ({isOutdated: _, ...payload}, {serverApi}) =>
    // The record holds the counts of missing parts.
    askAfterCalls(unsettledMissingLogs, String(payload.vehicle_handle.value), () =>
      serverApi.rentalOrderCharger.serviceGetVehicleState(payload),
    ),
);

/** A move that ends late says nothing about the vehicle that was scanned meanwhile. */
export const updateVehicleServiceStateEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(sendToWaitingForServiceAsyncAction.success, beingServicedAsyncActions.success),
    filter(({payload: uuid}) => selectReportedVehicle(state$.value)?.uuid === uuid),
    map(({payload: uuid}) =>
      vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid(uuid), inBackground: true}),
    ),
  );
