import {combineEpics} from 'redux-observable';
import {EMPTY} from 'rxjs';

import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import {createRequestEpic} from '../../helpers/epics';
import {renewRecord} from '../renewRecord';
import {callAfterCounts} from '../spareParts/unsettledLogs';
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

export const startBeingServiceStateEpic = createRequestEpic(
  beingServicedAsyncActions,
  async ({vehicleUuid}, {serverApi: {rentalOrderCharger}}, state) => {
    const body = {vehicle_uuid: vehicleUuid};
    // A repair starts only from there.
    if (selectReportedVehicle(state)?.state !== VehicleState.WAITING_FOR_SERVICE) {
      await rentalOrderCharger.serviceToWaitingForService(body);
    }
    await rentalOrderCharger.serviceBeingServiced(body);
    return vehicleUuid;
  },
);

export const sendToWaitingForServiceEpic = createRequestEpic(
  sendToWaitingForServiceAsyncAction,
  async ({vehicleUuid}, {serverApi}) => {
    await serverApi.rentalOrderCharger.serviceToWaitingForService({vehicle_uuid: vehicleUuid});
    return vehicleUuid;
  },
);

export const toCollectedStateEpic = createRequestEpic(toCollectedV2AsyncAction, (_, {serverApi}, state) => {
  const uuid = selectReportedVehicle(state)?.uuid;
  return uuid
    ? callAfterCounts(uuid, () => serverApi.rentalOrderCharger.serviceToCollectedV2({vehicle_uuid: uuid}))
    : EMPTY;
});

export const pauseRepairEpic = createRequestEpic(pauseRepairAction, (payload, {serverApi}) =>
  callAfterCounts(payload.vehicle_uuid, () => serverApi.rentalOrderCharger.servicePauseRepair(payload)),
);

export const putToChargeEpic = createRequestEpic(
  putToChargeAsyncActions,
  (payload, {serverApi}) => serverApi.rentalOrderCharger.serviceMarkWaitingForCharge(payload),
  {andThen: renewRecord},
);

export const vehicleIssueActionsEpic = combineEpics(
  createRequestEpic(
    removeVehicleIssueReportAsyncAction,
    (payload, {serverApi}) => serverApi.rentalOrderCharger.serviceRejectIssue(payload),
    {andThen: renewRecord},
  ),
  createRequestEpic(
    resolveVehicleIssueReportAsyncAction,
    (payload, {serverApi}) => serverApi.rentalOrderCharger.serviceResolveIssue(payload),
    {andThen: renewRecord},
  ),
);
