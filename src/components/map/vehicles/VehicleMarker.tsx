import type {ExpressionSpecification} from '@maplibre/maplibre-gl-style-spec';
import type {Feature, Point} from 'geojson';
import {memo, useCallback, useDeferredValue, useMemo} from 'react';

import type {LngLat} from '../../../platform/map/map.types';
import {MapLayer} from '../../../platform/map/MapLayer';
import {MapSource} from '../../../platform/map/MapSource';
import {useIsValueStable} from '../../../utils/hooks/useIsValueStable';
import {useLatest} from '../../../utils/hooks/useLatest';
import {OrderLayerIndex} from '../OrderLayerIndex';
import {findTopFeature} from './findTopFeature';
import {getVehicleMaxTaskPriority} from './getVehicleMaxTaskPriority';
import {getVehiclesShape} from './getVehiclesShape';
import {getVehicleTasksShape} from './getVehicleTasksShape';
import {getVehicleWithTasksMarker} from './getVehicleWithTasksMarker';
import {createLayerPerPriority, hasTaskIconSlotFilter, PIN_HIT_SLOP, style, vehicleLayerLayouts} from './markerStyles';
import type {AddFeatureProperties, MapVehicle} from './vehicleMarkerTypes';
import {clusterMaxZoomLevel, zoomBorderConfiguration} from './zoomLevels';

interface VehicleMarkerProps<Vehicle extends MapVehicle> {
  vehicles: readonly Vehicle[];
  /** Left out: it is drawn by `SelectedVehicleMarker`. */
  selectedVehicleId?: number;
  zoomLevel: number;
  onMarkerPress?(vehicle: Vehicle): void;
  onClusterPress?(center: LngLat): void;
  addFeatureProperties?: AddFeatureProperties<Vehicle>;
}

const CLUSTER_RADIUS = 50;
/** To hide one pin, the map builds all of them anew: that waits until the vehicle's card is open. */
const HIDE_SELECTED_PIN_DELAY_MS = 300;
const isClusterFilter: ExpressionSpecification = ['has', 'point_count'];
const isSingleVehicleFilter: ExpressionSpecification = ['!', isClusterFilter];

/** The layers choose between a vehicle's two pictures, so that a change of the zoom sends no data. */
function useAddPinProperties<Vehicle extends MapVehicle>(addFeatureProperties?: AddFeatureProperties<Vehicle>) {
  return useCallback<AddFeatureProperties<Vehicle>>(
    vehicle => ({
      farIcon: getVehicleWithTasksMarker({
        zoomLvl: 0,
        vehicleType: vehicle.type ?? vehicle.vehicle_type,
        vehiclePriority: getVehicleMaxTaskPriority(vehicle.tasks),
      }),
      ...addFeatureProperties?.(vehicle),
    }),
    [addFeatureProperties],
  );
}

interface VehicleTaskMarkersProps {
  vehicles: readonly MapVehicle[];
  shownFilter: ExpressionSpecification;
  addFeatureProperties?: AddFeatureProperties;
  onPress(features: Feature[]): void;
}

/** Drawn after the pins, which must not wait for them. */
const VehicleTaskMarkers = memo(function VehicleTaskMarkers({
  vehicles,
  shownFilter,
  addFeatureProperties,
  onPress,
}: VehicleTaskMarkersProps) {
  const shape = useMemo(
    () => getVehicleTasksShape({vehicles, zoomLevel: zoomBorderConfiguration, addFeatureProperties}),
    [vehicles, addFeatureProperties],
  );
  const layers = useMemo(
    () =>
      createLayerPerPriority('vehicleTasksPoint', vehicleLayerLayouts.task, [
        'all',
        hasTaskIconSlotFilter,
        shownFilter,
      ]),
    [shownFilter],
  );
  return (
    <MapSource id="vehiclesTasksSource" data={shape} hitSlop={PIN_HIT_SLOP} onPress={onPress}>
      {layers.map(layer => (
        <MapLayer
          key={layer.id}
          type="symbol"
          minzoom={zoomBorderConfiguration}
          beforeId={OrderLayerIndex.TASKS}
          {...layer}
        />
      ))}
    </MapSource>
  );
});

/**
 * One tap must not send thousands of points anew: near the ground a filter hides the selected vehicle.
 * Far away it would still count in a cluster, so there it is taken out.
 */
function useVehiclesWithoutSelected<Vehicle extends MapVehicle>(
  vehicles: readonly Vehicle[],
  selectedVehicleId: number | undefined,
  hasClusters: boolean,
) {
  const idToRemove = hasClusters ? selectedVehicleId : undefined;
  return useMemo(
    () => (idToRemove === undefined ? vehicles : vehicles.filter(({vehicle_id: id}) => id !== idToRemove)),
    [vehicles, idToRemove],
  );
}

function UnmemoizedVehicleMarker<Vehicle extends MapVehicle>({
  vehicles: allVehicles,
  selectedVehicleId,
  zoomLevel,
  onMarkerPress,
  onClusterPress,
  addFeatureProperties,
}: VehicleMarkerProps<Vehicle>) {
  // The large marker covers the pin meanwhile. A vehicle that is no longer selected comes back at once.
  const idToHide = useIsValueStable(selectedVehicleId, HIDE_SELECTED_PIN_DELAY_MS) ? selectedVehicleId : undefined;
  const vehicles = useVehiclesWithoutSelected(allVehicles, idToHide, zoomLevel < clusterMaxZoomLevel + 1);
  const shownFilter = useMemo(
    (): ExpressionSpecification => ['!=', ['get', 'vehicleKey'], String(idToHide)],
    [idToHide],
  );
  const pinLayers = useMemo(
    () =>
      createLayerPerPriority('vehiclesSinglePoint', vehicleLayerLayouts.pin, [
        'all',
        isSingleVehicleFilter,
        shownFilter,
      ]),
    [shownFilter],
  );

  const addPinProperties = useAddPinProperties(addFeatureProperties);
  const shape = useMemo(
    () => getVehiclesShape({vehicles, zoomLevel: zoomBorderConfiguration, addFeatureProperties: addPinProperties}),
    [vehicles, addPinProperties],
  );

  const vehiclesOfTasks = useDeferredValue(vehicles);

  const latest = useLatest({vehicles, onMarkerPress, onClusterPress});
  const onPress = useCallback(
    (features: Feature[]) => {
      const feature = findTopFeature(features);
      if (!feature) return;
      const {cluster, vehicleId} = feature.properties ?? {};
      if (cluster) {
        latest.current.onClusterPress?.((feature.geometry as Point).coordinates as LngLat);
        return;
      }
      const vehicle = latest.current.vehicles.find(({vehicle_id: id}) => id === vehicleId);
      if (vehicle) latest.current.onMarkerPress?.(vehicle);
    },
    [latest],
  );

  return (
    <>
      <MapSource
        id="vehiclesSourceClustered"
        data={shape}
        cluster
        clusterRadius={CLUSTER_RADIUS}
        clusterMaxZoom={clusterMaxZoomLevel}
        hitSlop={PIN_HIT_SLOP}
        onPress={onPress}
      >
        <MapLayer
          id="vehiclesPointCount"
          type="symbol"
          filter={isClusterFilter}
          beforeId={OrderLayerIndex.VEHICLE_COUNTERS}
          {...style.clusterCount}
        />
        {pinLayers.map(layer => (
          <MapLayer key={layer.id} type="symbol" beforeId={OrderLayerIndex.VEHICLES} {...layer} />
        ))}
      </MapSource>
      <VehicleTaskMarkers
        vehicles={vehiclesOfTasks}
        shownFilter={shownFilter}
        addFeatureProperties={addFeatureProperties as AddFeatureProperties | undefined}
        onPress={onPress}
      />
    </>
  );
}

/** Vehicles with their tasks; far away they gather into clusters. */
export const VehicleMarker = memo(UnmemoizedVehicleMarker) as typeof UnmemoizedVehicleMarker;
