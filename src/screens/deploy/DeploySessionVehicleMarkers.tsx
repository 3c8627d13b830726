import {useSelector} from 'react-redux';

import {useMapViewContext} from '../../components/map/MapViewContext';
import {SelectedVehicleMarker} from '../../components/map/vehicles/SelectedVehicleMarker';
import {VehicleMarker} from '../../components/map/vehicles/VehicleMarker';
import {
  getCollectedSelectedVehicle,
  getCollectedUnselectedVehicles,
  getIsCollectedVehiclesPollingSelector,
} from '../../rdx/deploy/selectors';

/** What the worker has collected, while the switch in the app bar asks for it. */
export function DeploySessionVehicleMarkers() {
  const zoomLevel = Math.floor(useMapViewContext().zoomLevel);
  const isShown = useSelector(getIsCollectedVehiclesPollingSelector);
  const vehicles = useSelector(getCollectedUnselectedVehicles);
  const selectedVehicle = useSelector(getCollectedSelectedVehicle);
  return (
    isShown && (
      <>
        <VehicleMarker vehicles={vehicles} zoomLevel={zoomLevel} />
        <SelectedVehicleMarker selectedVehicle={selectedVehicle} zoomLevel={zoomLevel} />
      </>
    )
  );
}
