import type {ExpressionSpecification} from '@maplibre/maplibre-gl-style-spec';
import type {Feature, Point} from 'geojson';
import {memo, useCallback, useDeferredValue, useMemo} from 'react';

import type {LngLat} from '../../../platform/map/map.types';
import {MapLayer} from '../../../platform/map/MapLayer';
import {MapSource} from '../../../platform/map/MapSource';
import {useIsValueStable} from '../../../utils/hooks/useIsValueStable';
import {useLatestRef} from '../../../utils/hooks/useLatestRef';
import {OrderLayerIndex} from '../OrderLayerIndex';
import {findTopMapFeature} from './findTopMapFeature';
import {createLayerPerPriority, PIN_HIT_SLOP, style, taskIconSlotFilter, vehicleLayerLayouts} from './markerStyles';
import {
  type GetExtraFeatureProperties,
  getVehicleMaxTaskPriority,
  getVehiclesShape,
  getVehicleTasksShape,
  getVehicleWithTasksMarker,
  type MapVehicle,
} from './vehicleShapes';
import {areVehiclesClustered, clusterMaxZoomLevel, zoomBorderConfiguration} from './zoomLevels';

interface VehicleMarkerProps {
  vehicles: readonly MapVehicle[];
  /** This vehicle is hidden, because `SelectedVehicleMarker` shows it. */
  selectedVehicleId?: number;
  zoomLevel: number;
  onMarkerPress?(vehicle: MapVehicle): void;
  onClusterPress?(center: LngLat): void;
  addFeatureProperties?: GetExtraFeatureProperties;
}

const CLUSTER_RADIUS = 50;
/**
 * Hiding one pin makes the map process all pins again, which takes time. The delay lets the vehicle's card open first.
 */
const HIDE_SELECTED_PIN_DELAY_MS = 300;
const clusterFilter: ExpressionSpecification = ['has', 'point_count'];
const singleVehicleFilter: ExpressionSpecification = ['!', clusterFilter];

/**
 * Adds a second icon for low zoom levels. The map layers choose between the two icons, so zooming doesn't send new data
 * to the map.
 */
function useGetExtraPinProperties(addFeatureProperties?: GetExtraFeatureProperties) {
  return useCallback<GetExtraFeatureProperties>(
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
  addFeatureProperties?: GetExtraFeatureProperties;
  onPress(features: Feature[]): void;
}

/** Shows the task icons around the pins. Pass a deferred list of vehicles, so that the pins appear first. */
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
      createLayerPerPriority('vehicleTasksPoint', vehicleLayerLayouts.task, ['all', taskIconSlotFilter, shownFilter]),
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
 * Removes the selected vehicle from the data at low zoom levels. Otherwise, a cluster would still count it. At higher
 * levels, a layer filter hides the vehicle instead, because changing the data would send thousands of points to the map
 * again.
 */
function useVehiclesWithoutSelected(
  vehicles: readonly MapVehicle[],
  selectedVehicleId: number | undefined,
  hasClusters: boolean,
) {
  const idToRemove = hasClusters ? selectedVehicleId : undefined;
  return useMemo(
    () => (idToRemove === undefined ? vehicles : vehicles.filter(({vehicle_id: id}) => id !== idToRemove)),
    [vehicles, idToRemove],
  );
}

/** Shows vehicles and their tasks. At low zoom levels, vehicles are clustered. */
export const VehicleMarker = memo(function VehicleMarker({
  vehicles: allVehicles,
  selectedVehicleId,
  zoomLevel,
  onMarkerPress,
  onClusterPress,
  addFeatureProperties,
}: VehicleMarkerProps) {
  // Until the delay is over, the large marker covers the pin. When a vehicle is deselected, its pin reappears
  // immediately.
  const isDelayOver = useIsValueStable(selectedVehicleId, HIDE_SELECTED_PIN_DELAY_MS);
  const idToHide = isDelayOver ? selectedVehicleId : undefined;
  const vehicles = useVehiclesWithoutSelected(allVehicles, idToHide, areVehiclesClustered(zoomLevel));
  // If there is no vehicle to hide, the filter compares with 'undefined', so it matches all vehicles.
  const shownFilter = useMemo(
    (): ExpressionSpecification => ['!=', ['get', 'vehicleKey'], String(idToHide)],
    [idToHide],
  );
  const pinLayers = useMemo(
    () =>
      createLayerPerPriority('vehiclesSinglePoint', vehicleLayerLayouts.pin, ['all', singleVehicleFilter, shownFilter]),
    [shownFilter],
  );

  const addPinProperties = useGetExtraPinProperties(addFeatureProperties);
  const shape = useMemo(
    () => getVehiclesShape({vehicles, zoomLevel: zoomBorderConfiguration, addFeatureProperties: addPinProperties}),
    [vehicles, addPinProperties],
  );

  const deferredVehicles = useDeferredValue(vehicles);

  const latest = useLatestRef({vehicles, onMarkerPress, onClusterPress});
  const onPress = useCallback(
    (features: Feature[]) => {
      const feature = findTopMapFeature(features);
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
          filter={clusterFilter}
          beforeId={OrderLayerIndex.VEHICLE_COUNTERS}
          {...style.clusterCount}
        />
        {pinLayers.map(layer => (
          <MapLayer key={layer.id} type="symbol" beforeId={OrderLayerIndex.VEHICLES} {...layer} />
        ))}
      </MapSource>
      <VehicleTaskMarkers
        vehicles={deferredVehicles}
        shownFilter={shownFilter}
        addFeatureProperties={addFeatureProperties}
        onPress={onPress}
      />
    </>
  );
});
