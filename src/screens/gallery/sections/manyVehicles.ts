import type {MapVehicle} from '../../../components/map/vehicles/vehicleMarkerTypes';
import {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {VehicleTaskType} from '../../../gen/didodoVazaz/enums/VehicleTaskType';

const CENTRE = {lat: 54.6872, lng: 25.2797};
const taskTypes = Object.values(VehicleTaskType);

/**
 * A town full of vehicles, spread evenly by the golden angle. The first stands alone in the middle
 * and changes its priority from one poll to the next, as a few others do.
 */
export const makeManyVehicles = (count: number, poll: number): MapVehicle[] =>
  Array.from({length: count}, (_, index) => {
    const angle = index * 2.39996;
    const distance = index === 0 ? 0 : 0.0016 + 0.036 * Math.sqrt(index / count);
    const isUrgent = index % 50 === 0 && poll % 2 === 1;
    return {
      vehicle_id: index + 1,
      lat: CENTRE.lat + distance * Math.sin(angle),
      lng: CENTRE.lng + 1.73 * distance * Math.cos(angle),
      tasks: [
        {
          task_type: taskTypes[index % taskTypes.length]!,
          priority: isUrgent ? VehicleTaskPriority.CRITICAL : VehicleTaskPriority.NORMAL,
        },
      ],
    };
  });
