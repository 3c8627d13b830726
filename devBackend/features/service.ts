import {z} from 'zod';

import {serviceEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceEndpoints';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {findVehicle, vehicleHandleSchema} from './vehicles';

export const service: BackendFeature = {
  handlers: [
    createEndpointHandler(serviceEndpoints.serviceGetVehicleState, {
      body: z.object({
        vehicle_handle: vehicleHandleSchema,
        is_scanned: z.boolean().optional(),
        inBackground: z.boolean().optional(),
      }),
      handle: ({state, body}) => {
        const vehicle = findVehicle(state, body.vehicle_handle);
        const {uuid = null, vehicle_model: model, charge, in_state_since_ts, missing_spare_part_report} = vehicle;
        const {rfid_tag, is_maintenance_top_offender = false} = vehicle;
        return {
          vehicle: {uuid, state: vehicle.state, in_state_since: in_state_since_ts, model, charge, rfid_tag},
          vehicle_issues_to_inspect: vehicle.vehicle_issues_to_inspect ?? [],
          vehicle_issues_to_resolve: vehicle.vehicle_issues_to_resolve ?? [],
          vehicle_resolved_issues: vehicle.vehicle_resolved_issues ?? [],
          reports: vehicle.reports ?? [],
          is_maintenance_top_offender,
          ...(missing_spare_part_report && {missing_spare_part_report}),
        };
      },
    }),
  ],
};
