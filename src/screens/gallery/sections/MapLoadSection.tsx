import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {MapProvider} from '../../../components/map/MapProvider';
import {MapView} from '../../../components/map/MapView';
import {useMapViewContext} from '../../../components/map/MapViewContext';
import type {MapVehicle} from '../../../components/map/vehicles/vehicleMarkerTypes';
import {VehicleMarker} from '../../../components/map/vehicles/VehicleMarker';
import {keepIfEqual} from '../../../rdx/helpers/reducers';
import {nextPositionBySensorAction} from '../../../rdx/position/actions';
import {Button, Text} from '../../../uikit';
import {centre} from './mapSamples';
import {makeManyVehicles} from './manyVehicles';

function ManyVehicles({vehicles}: {vehicles: MapVehicle[]}) {
  const {zoomLevel} = useMapViewContext();
  return (
    <View style={styles.map} testID="gallery.load.map">
      <MapView showCurrentPosition={false} showChargerLocations={false}>
        <VehicleMarker vehicles={vehicles} zoomLevel={zoomLevel} />
      </MapView>
    </View>
  );
}

/** A map under load. An answer is prepared first, so that only showing it is measured. */
export function MapLoadSection() {
  const dispatch = useDispatch();
  const [vehicles, setVehicles] = useState<MapVehicle[]>([]);
  const poll = useRef(0);
  const [answer, setAnswer] = useState<MapVehicle[]>([]);
  useEffect(() => {
    dispatch(nextPositionBySensorAction({coords: {latitude: centre.lat, longitude: centre.lng}, timestamp: 0}));
  }, [dispatch]);
  return (
    <View style={styles.page}>
      <View style={styles.row}>
        {[500, 5000, 20000].map(count => (
          <Button
            key={count}
            type="SecondarySmall"
            testID={`gallery.load.${count}`}
            onPress={() => setAnswer(makeManyVehicles(count, poll.current++))}>
            {String(count)}
          </Button>
        ))}
        <Button
          type="SecondarySmall"
          testID="gallery.load.equal"
          onPress={() => setAnswer(JSON.parse(JSON.stringify(vehicles)) as MapVehicle[])}>
          Equal
        </Button>
        <Button testID="gallery.load.show" onPress={() => setVehicles(shown => keepIfEqual(shown, answer))}>
          Show
        </Button>
      </View>
      <Text type="BodyXSRegular">{`${answer.length} vehicles prepared, ${vehicles.length} shown`}</Text>
      <MapProvider>
        <ManyVehicles vehicles={vehicles} />
      </MapProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {gap: 12},
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  map: {height: 560, marginHorizontal: -16},
});
