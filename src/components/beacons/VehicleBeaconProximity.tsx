import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {Easing, useAnimatedProps, useSharedValue, withTiming} from 'react-native-reanimated';
import {Path, Svg} from 'react-native-svg';

import {BeaconProximity} from '../../platform/beacons/BeaconProximity';
import type {BeaconDetails} from '../../platform/beacons/beacons.types';
import {getBeaconDistanceRatio, getBeaconProximity} from '../../rdx/bluetooth/beaconFunctions';
import {Colors, Icon, Text} from '../../uikit';
import {FeedbackType} from '../../uikit/helpers/haptics';
import {vibrate} from '../../uikit/helpers/vibrate';
import {getBeaconDistanceColor} from './getBeaconDistanceColor';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const RADIUS = 72;
const STROKE = 16;
const SIZE = 2 * RADIUS + STROKE;
const CENTER = SIZE / 2;
const TRACK_LENGTH = 0.7 * 2 * Math.PI * RADIUS;

// The track is open at the bottom: 0.7 of the circle, half of it on each side.
const endX = RADIUS * Math.sin(0.7 * Math.PI);
const endY = CENTER - RADIUS * Math.cos(0.7 * Math.PI);
const arc = `M ${CENTER - endX} ${endY} A ${RADIUS} ${RADIUS} 0 1 1 ${CENTER + endX} ${endY}`;

const labelX = Math.cos(Math.PI / 6) * (RADIUS + STROKE / 2) - 20;
const labelY = Math.sin(Math.PI / 6) * (RADIUS + STROKE / 2) + 30;
const LABEL_HEIGHT = 20;

interface VehicleBeaconProximityProps {
  beaconDetails: BeaconDetails;
  vehicleDetails: {name?: string | null};
}

/** Leads the worker to a lost vehicle: the gauge fills on the way to its beacon. */
export function VehicleBeaconProximity({beaconDetails, vehicleDetails}: VehicleBeaconProximityProps) {
  const proximity = getBeaconProximity(beaconDetails);
  // A lost signal may still come with a distance.
  const fill = proximity === BeaconProximity.Unknown ? 0 : 1 - getBeaconDistanceRatio(beaconDetails);

  useEffect(() => {
    vibrate(FeedbackType.Medium);
  }, [proximity]);

  const length = useSharedValue(0);
  useEffect(() => {
    length.value = withTiming(fill * TRACK_LENGTH, {duration: 500, easing: Easing.out(Easing.ease)});
  }, [fill, length]);
  const fillProps = useAnimatedProps(() => ({
    strokeDasharray: [length.value, SIZE * 4],
    // The round end of an empty line would still be a dot.
    strokeOpacity: length.value > 0 ? 1 : 0,
  }));

  const {far, near} = $tk.global.vehicleDetails.proximity;
  return (
    <View style={styles.root}>
      <Text type="HeadingXS" intlId={$tk.global.vehicleDetails.proximity[proximity]} />
      <View style={styles.gauge}>
        <Svg width={SIZE} height={SIZE}>
          <Path d={arc} fill="none" stroke={Colors.content.secondary} strokeWidth={STROKE} strokeLinecap="round" />
          <AnimatedPath
            animatedProps={fillProps}
            d={arc}
            fill="none"
            stroke={getBeaconDistanceColor(beaconDetails)}
            strokeWidth={STROKE}
            strokeLinecap="round"
          />
        </Svg>
        <View style={styles.center}>
          <Icon name="dead" size={24} />
          <Text type="BodyMAccent" numberOfLines={1}>
            {vehicleDetails.name}
          </Text>
        </View>
        <Text
          type="BodySRegular"
          intlId={far}
          numberOfLines={1}
          style={[styles.label, {left: CENTER - labelX - labelX}]}
        />
        <Text type="BodySRegular" intlId={near} numberOfLines={1} style={[styles.label, {left: CENTER}]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  root: {alignItems: 'center', gap: 16},
  // Its arc fills from the left in every language.
  gauge: {direction: 'ltr', width: SIZE, height: CENTER + labelY + LABEL_HEIGHT / 2},
  center: {
    position: 'absolute',
    top: STROKE,
    left: STROKE,
    width: SIZE - 2 * STROKE,
    height: SIZE - 2 * STROKE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: {
    position: 'absolute',
    top: CENTER + labelY - LABEL_HEIGHT / 2,
    width: 2 * labelX,
    height: LABEL_HEIGHT,
    textAlign: 'center',
  },
});
