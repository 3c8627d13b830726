import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {VehicleType} from '../../../gen/didodoVazaz/enums/VehicleType';
import {zoomBorderConfiguration} from './zoomLevels';

const priorityNames: Record<VehicleTaskPriority, string> = {
  [VehicleTaskPriority.LOW]: 'low',
  [VehicleTaskPriority.NORMAL]: 'normal',
  [VehicleTaskPriority.HIGH]: 'high',
  [VehicleTaskPriority.CRITICAL]: 'critical',
};

interface VehicleMarkerOptions {
  zoomLvl: number;
  isSelected?: boolean;
  vehicleType?: VehicleType;
  vehicleState?: VehicleState;
  vehiclePriority?: VehicleTaskPriority;
}

/** Returns the name of the vehicle's icon in the map style. */
export function getVehicleWithTasksMarker({
  zoomLvl,
  isSelected,
  vehicleType,
  vehicleState,
  vehiclePriority,
}: VehicleMarkerOptions) {
  const size = isSelected ? 'large' : zoomLvl < zoomBorderConfiguration ? 'small' : 'medium';
  const lost = vehicleState === VehicleState.LOST && size !== 'small' ? 'lost' : '';
  const type = vehicleType === VehicleType.EBIKE ? 'ebike' : 'scooter';
  const priority = priorityNames[vehiclePriority ?? VehicleTaskPriority.NORMAL] ?? 'normal';
  return `vehicle-${lost}${type}-${size}-${priority}`;
}
