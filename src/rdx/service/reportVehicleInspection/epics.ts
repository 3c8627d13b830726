import {createRequestEpic} from '../../helpers/epics';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {selectReportedVehicle} from '../vehicleAndReports/selectors';
import {reportVehicleInspectionAsyncAction} from './actions';

export const reportVehicleInspectionEpic = createRequestEpic(
  reportVehicleInspectionAsyncAction,
  async (report, {serverApi}) => {
    await serverApi.rentalOrderCharger.serviceReportVehicleInspection(report);
    return report.vehicle_uuid;
  },
  {
    // A report that ends late must not bring its vehicle back in place of the one that was scanned meanwhile.
    andThen: (uuid, _report, state) =>
      selectReportedVehicle(state)?.uuid === uuid
        ? [
            getVehicleDetailsAsyncAction.request({
              vehicleHandle: makeVehicleHandleForUuid(uuid),
              inBackground: false,
              isVehicleStateRequired: true,
            }),
          ]
        : [],
  },
);
