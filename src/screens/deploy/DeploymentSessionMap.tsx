import {MapView} from '../../components/map/MapView';
import {DeploySessionVehicleMarkers} from './DeploySessionVehicleMarkers';

export const DeploymentSessionMap = () => (
  <MapView>
    <DeploySessionVehicleMarkers />
  </MapView>
);
