import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {findCity} from '../cities';
import {createIsInsideArea} from '../createIsInsideArea';
import {type BackendFeature, createEndpointHandler} from '../feature';

export const areasStatistics: BackendFeature = {
  handlers: [
    createEndpointHandler(vehicleEndpoints.vehicleGetCountsByStatisticalAreas, {
      handle: ({state, query}) => {
        const city = findCity(query);
        const standing = Object.values(state.vehicles).filter(
          vehicle => vehicle.city_name === city.name && vehicle.state === VehicleState.OPERATIONAL,
        );
        return {
          vehicles_counts: Object.values(state.city_areas).flatMap(area => {
            const {city_id, name, allowed_vehicle_count: allowed} = area;
            if (city_id !== city.id || allowed === undefined) return [];
            const total = standing.filter(createIsInsideArea(area)).length;
            return {
              area_name: name,
              total_vehicle_count: total,
              allowed_vehicle_count: allowed,
              excess_vehicle_count: Math.max(0, total - allowed),
            };
          }),
        };
      },
    }),
  ],
};
