import {createRequestEpic} from '../../helpers/epics';
import {missingPartLogs} from '../spareParts/usedAndMissingPartLogs';
import {vehicleStateAsyncActions, vehicleStateForRepairAsyncActions} from './actions';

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
