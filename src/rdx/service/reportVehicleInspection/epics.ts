import {createRequestEpic} from '../../helpers/epics';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {renewRecord} from '../renewRecord';
import {reportVehicleInspectionAsyncAction} from './actions';

export const reportVehicleInspectionEpic = createRequestEpic(
  reportVehicleInspectionAsyncAction,
  async (report, {serverApi}) => {
    await serverApi.rentalOrderCharger.serviceReportVehicleInspection(report);
    return report.vehicle_uuid;
  },
  {
    andThen: (uuid, report, state) => {
      const renewal = renewRecord(uuid, report, state);
      const vehicleHandle = makeVehicleHandleForUuid(uuid);
      return renewal.length ? [...renewal, getVehicleDetailsAsyncAction.request({vehicleHandle})] : [];
    },
  },
);
