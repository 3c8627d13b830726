import {useCallback, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {CityAreasComponent} from '../../../components/map/areas/CityAreasComponent';
import {ChargerLocationsLayer} from '../../../components/map/chargers/ChargerLocationsLayer';
import {MapProvider} from '../../../components/map/MapProvider';
import {MapView} from '../../../components/map/MapView';
import {useMapViewContext} from '../../../components/map/MapViewContext';
import {ClusterMarker} from '../../../components/map/vehicles/ClusterMarker';
import {SelectedVehicleMarker} from '../../../components/map/vehicles/SelectedVehicleMarker';
import {VehicleMarker} from '../../../components/map/vehicles/VehicleMarker';
import {VehicleRecentTrack} from '../../../components/map/vehicles/VehicleRecentTrack';
import type {MapVehicle} from '../../../components/map/vehicles/vehicleShapes';
import {MapType} from '../../../rdx/map/MapType';
import {selectMapType} from '../../../rdx/map/selectors';
import {nextPositionBySensorAction} from '../../../rdx/position/actions';
import {selectAvailablePositionData} from '../../../rdx/position/selectors';
import {Button, Colors, Text, Toggle} from '../../../uikit';
import type {Coordinates} from '../../../utils/calculateDistance';
import {sampleAreas, sampleCenter, sampleClusters, sampleVehicles, sampleWorkerLocations} from './mapSamples';

const samplePositions = [
  {lat: sampleCenter.lat + 0.003, lng: sampleCenter.lng + 0.004},
  {lat: sampleCenter.lat + 0.001, lng: sampleCenter.lng + 0.003},
  {lat: sampleCenter.lat, lng: sampleCenter.lng + 0.0005},
];

function LabeledToggle({name, value, onChange}: {name: string; value: boolean; onChange(value: boolean): void}) {
  return (
    <View style={styles.switch}>
      <Toggle accessibilityLabel={name} value={value} onValueChange={onChange} testID={`gallery.map.${name}`} />
      <Text type="BodyXSRegular">{name}</Text>
    </View>
  );
}

function useSetSamplePosition() {
  const dispatch = useDispatch();
  return useCallback(
    ({lat, lng}: Coordinates) =>
      void dispatch(nextPositionBySensorAction({coords: {latitude: lat, longitude: lng}, timestamp: Date.now()})),
    [dispatch],
  );
}

function SampleMap() {
  const position = useSelector(selectAvailablePositionData);
  const setSamplePosition = useSetSamplePosition();
  const {zoomLevel, moveToPositionWithZoom, resetHeading, fitMapIntoPositionRadius, setMapStyleType} =
    useMapViewContext();
  const isSatellite = useSelector(selectMapType) === MapType.Satellite;
  const [hasAreas, setAreas] = useState(true);
  const [hasNumbers, setNumbers] = useState(true);
  const [hasClusters, setClusters] = useState(false);
  const [selected, setSelected] = useState<MapVehicle>();
  const [lastPress, setLastPress] = useState('nothing');
  return (
    <View style={styles.page}>
      <View style={styles.row}>
        <LabeledToggle
          name="satellite"
          value={isSatellite}
          onChange={value => setMapStyleType(value ? MapType.Satellite : MapType.Flat)}
        />
        <LabeledToggle name="areas" value={hasAreas} onChange={setAreas} />
        <LabeledToggle name="numbers" value={hasNumbers} onChange={setNumbers} />
        <LabeledToggle name="clusters" value={hasClusters} onChange={setClusters} />
      </View>
      <View style={styles.row}>
        <Button type="SecondarySmall" testID="gallery.map.north" onPress={resetHeading}>
          North
        </Button>
        <Button type="SecondarySmall" testID="gallery.map.fit" onPress={() => fitMapIntoPositionRadius(sampleCenter)}>
          Fit 500 m
        </Button>
        <Button
          type="SecondarySmall"
          testID="gallery.map.out"
          onPress={() => moveToPositionWithZoom(sampleCenter, zoomLevel - 2)}
        >
          Out
        </Button>
        <Button
          type="SecondarySmall"
          testID="gallery.map.walk"
          onPress={() => setSamplePosition(position ? {...position, lng: position.lng + 0.0014} : sampleCenter)}
        >
          Walk
        </Button>
      </View>
      <Text type="BodyXSRegular" testID="gallery.map.state">
        {`zoom ${zoomLevel.toFixed(1)}, pressed ${lastPress}`}
      </Text>
      <View style={styles.map} testID="gallery.map">
        <MapView
          showChargerLocations={false}
          onPress={() => {
            setSelected(undefined);
            setLastPress('map');
          }}
        >
          {hasAreas && (
            <CityAreasComponent
              cityAreas={sampleAreas}
              showIndexIcons={hasNumbers}
              onPress={id => setLastPress(`area ${id}`)}
            />
          )}
          <ChargerLocationsLayer locations={sampleWorkerLocations} zoomLevel={zoomLevel} />
          <VehicleMarker
            vehicles={selected ? sampleVehicles.filter(vehicle => vehicle !== selected) : sampleVehicles}
            zoomLevel={zoomLevel}
            onMarkerPress={vehicle => {
              setSelected(vehicle);
              setLastPress(`vehicle ${vehicle.vehicle_id}`);
            }}
            onClusterPress={([lng, lat]) => {
              moveToPositionWithZoom({lat, lng}, 12);
              setLastPress('cluster');
            }}
          />
          {selected && (
            <VehicleRecentTrack
              vehicleDetails={{
                ...selected,
                last_finished_order_time: 1,
                last_finished_order_user_dropoff_lat: samplePositions[0]!.lat,
                last_finished_order_user_dropoff_lng: samplePositions[0]!.lng,
                last_scanned_ts: 1,
                last_scanned_lat: samplePositions[1]!.lat,
                last_scanned_lng: samplePositions[1]!.lng,
              }}
              vehicleRecentTrack={samplePositions}
            />
          )}
          <SelectedVehicleMarker selectedVehicle={selected} zoomLevel={zoomLevel} />
          {hasClusters && (
            <ClusterMarker
              clusterAreaList={sampleClusters}
              onClusterPress={(_center, count) => setLastPress(`cluster of ${count}`)}
            />
          )}
        </MapView>
      </View>
    </View>
  );
}

export function MapSection() {
  const setSamplePosition = useSetSamplePosition();
  useEffect(() => setSamplePosition(sampleCenter), [setSamplePosition]);
  return (
    <MapProvider>
      <SampleMap />
    </MapProvider>
  );
}

const styles = StyleSheet.create({
  page: {gap: 12},
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  switch: {alignItems: 'center', gap: 4},
  map: {height: 620, marginHorizontal: -16, backgroundColor: Colors.layer.floor1},
});
