import {useState} from 'react';
import {type GestureResponderEvent, StyleSheet, View} from 'react-native';

import {VehicleBeaconProximity} from '../../../components/beacons/VehicleBeaconProximity';
import {Colors, Text, Toggle} from '../../../uikit';
import {GallerySample} from '../GallerySample';

const MAX_DISTANCE_M = 60;
const PIXELS_PER_METER = 5;

export function BeaconsSection() {
  const [distance, setDistance] = useState(25);
  const [isSignalLost, setSignalLost] = useState(false);
  const slide = ({nativeEvent}: GestureResponderEvent) =>
    setDistance(Math.min(MAX_DISTANCE_M, Math.max(0, Math.round(nativeEvent.locationX / PIXELS_PER_METER))));
  return (
    <>
      <GallerySample title="Proximity gauge: slide to change the distance">
        <VehicleBeaconProximity
          beaconDetails={{major: 1, minor: 2, rssi: isSignalLost ? 0 : -60, distance, proximity: ''}}
          vehicleDetails={{name: 'AB-123'}}
        />
      </GallerySample>
      <View
        style={styles.slider}
        onStartShouldSetResponder={() => true}
        onResponderGrant={slide}
        onResponderMove={slide}
        testID="gallery.beacons.distance"
      >
        <View style={[styles.distance, {width: distance * PIXELS_PER_METER}]} />
      </View>
      <Text type="BodyMRegular">{`${distance} m`}</Text>
      <GallerySample title="Signal lost">
        <Toggle
          accessibilityLabel="signal lost"
          value={isSignalLost}
          onValueChange={setSignalLost}
          testID="gallery.beacons.signalLost"
        />
      </GallerySample>
    </>
  );
}

const styles = StyleSheet.create({
  slider: {width: MAX_DISTANCE_M * PIXELS_PER_METER, height: 32, backgroundColor: Colors.bg.neutralSecondary},
  // Lets touches pass through to the slider, because their position must be measured from the slider's left edge.
  distance: {height: 32, backgroundColor: Colors.bg.actionPrimary, pointerEvents: 'none'},
});
