import {useSelector} from 'react-redux';

import {selectSelectedVehicleDetails, selectSelectedVehicleRecentTrack} from '../../rdx/vehicle/selectors';
import {VehicleRecentTrack} from '../map/vehicles/VehicleRecentTrack';

export function SelectedVehicleRecentTrack() {
  const details = useSelector(selectSelectedVehicleDetails);
  const track = useSelector(selectSelectedVehicleRecentTrack);
  return details && track && <VehicleRecentTrack vehicleDetails={details} vehicleRecentTrack={track} />;
}
