import {createRequestEpic} from '../../helpers/epics';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {reportVehicleInspectionAsyncAction} from './actions';

export const reportVehicleInspectionEpic = createRequestEpic(
  reportVehicleInspectionAsyncAction,
  async (report, {serverApi}) => {
    await serverApi.rentalOrderCharger.serviceReportVehicleInspection(report);
    return report.vehicle_uuid;
  },
  {
    andThen: uuid => [
      getVehicleDetailsAsyncAction.request({
        vehicleHandle: makeVehicleHandleForUuid(uuid),
        inBackground: false,
        isVehicleStateRequired: true,
      }),
    ],
  },
);
