import type {UnknownAction} from 'redux';

import type {VehicleInspectionReport} from '../../../gen/didodoVazaz/records/VehicleInspectionReport';
import {createRequestEpic} from '../../helpers/epics';
import type {RootState} from '../../rootState';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {createOutdatedVehicleRecordReloadActions} from '../createVehicleRecordReloadActions';
import {reportVehicleInspectionAsyncAction} from './actions';

function createInspectedVehicleReloadActions(report: VehicleInspectionReport, state: RootState): UnknownAction[] {
  const recordReload = createOutdatedVehicleRecordReloadActions(report, state);
  const vehicleHandle = makeVehicleHandleForUuid(report.vehicle_uuid);
  return recordReload.length
    ? [...recordReload, getVehicleDetailsAsyncAction.request({vehicleHandle, inBackground: true})]
    : [];
}

export const reportVehicleInspectionEpic = createRequestEpic(
  reportVehicleInspectionAsyncAction,
  async (report, {serverApi}) => {
    await serverApi.rentalOrderCharger.serviceReportVehicleInspection(report);
    return report.vehicle_uuid;
  },
  {
    andThen: createInspectedVehicleReloadActions,
    reload: createInspectedVehicleReloadActions,
  },
);
