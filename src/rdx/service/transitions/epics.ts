import {combineEpics} from 'redux-observable';
import {EMPTY} from 'rxjs';

import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import {createRequestEpic} from '../../helpers/epics';
import {
  createOutdatedVehicleRecordReloadActions,
  createVehicleRecordReloadActions,
} from '../createVehicleRecordReloadActions';
import {callAfterPendingSparePartLogs} from '../spareParts/usedAndMissingPartLogs';
import {selectReportedVehicle} from '../vehicleAndReports/selectors';
import {
  beingServicedAsyncActions,
  pauseRepairAction,
  putToChargeAsyncActions,
  removeVehicleIssueReportAsyncAction,
  resolveVehicleIssueReportAsyncAction,
  sendToWaitingForServiceAsyncAction,
  toCollectedV2AsyncAction,
} from './actions';

/**
 * Options for requests sent from the repair screen itself. They reload the vehicle's record. Requests from summary
 * screens don't need them, because the repair screen reloads everything when the worker returns to it.
 */
const reloadRecordEpicOptions = {
  andThen: createOutdatedVehicleRecordReloadActions,
  reload: createVehicleRecordReloadActions,
};

export const startBeingServiceStateEpic = createRequestEpic(
  beingServicedAsyncActions,
  async ({vehicleUuid}, {serverApi: {rentalOrderCharger}}, state) => {
    const body = {vehicle_uuid: vehicleUuid};
    // The backend only starts repairs of vehicles that are waiting for service, so move the vehicle to that state
    // first.
    if (selectReportedVehicle(state)?.state !== VehicleState.WAITING_FOR_SERVICE) {
      await rentalOrderCharger.serviceToWaitingForService(body);
    }
    await rentalOrderCharger.serviceBeingServiced(body);
    return vehicleUuid;
  },
  reloadRecordEpicOptions,
);

export const sendToWaitingForServiceEpic = createRequestEpic(
  sendToWaitingForServiceAsyncAction,
  async ({vehicleUuid}, {serverApi}) => {
    await serverApi.rentalOrderCharger.serviceToWaitingForService({vehicle_uuid: vehicleUuid});
    return vehicleUuid;
  },
  reloadRecordEpicOptions,
);

export const toCollectedStateEpic = createRequestEpic(toCollectedV2AsyncAction, (_, {serverApi}, state) => {
  const uuid = selectReportedVehicle(state)?.uuid;
  return uuid
    ? callAfterPendingSparePartLogs(uuid, () => serverApi.rentalOrderCharger.serviceToCollectedV2({vehicle_uuid: uuid}))
    : EMPTY;
});

export const pauseRepairEpic = createRequestEpic(pauseRepairAction, (payload, {serverApi}) =>
  callAfterPendingSparePartLogs(payload.vehicle_uuid, () => serverApi.rentalOrderCharger.servicePauseRepair(payload)),
);

export const putToChargeEpic = createRequestEpic(
  putToChargeAsyncActions,
  (payload, {serverApi}) => serverApi.rentalOrderCharger.serviceMarkWaitingForCharge(payload),
  reloadRecordEpicOptions,
);

export const vehicleIssueActionsEpic = combineEpics(
  createRequestEpic(
    removeVehicleIssueReportAsyncAction,
    (payload, {serverApi}) => serverApi.rentalOrderCharger.serviceRejectIssue(payload),
    reloadRecordEpicOptions,
  ),
  createRequestEpic(
    resolveVehicleIssueReportAsyncAction,
    (payload, {serverApi}) => serverApi.rentalOrderCharger.serviceResolveIssue(payload),
    reloadRecordEpicOptions,
  ),
);
