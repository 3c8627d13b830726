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

const AnimatedSvgPath = Animated.createAnimatedComponent(Path);

const GAUGE_RADIUS = 72;
const GAUGE_STROKE_WIDTH = 16;
const GAUGE_OUTER_RADIUS = GAUGE_RADIUS + GAUGE_STROKE_WIDTH / 2;
const GAUGE_SIZE = 2 * GAUGE_OUTER_RADIUS;
const GAUGE_CENTER = GAUGE_SIZE / 2;

// The track covers 70 % of the circle and is open at the bottom.
const GAUGE_TRACK_RATIO = 0.7;
const GAUGE_TRACK_LENGTH = GAUGE_TRACK_RATIO * 2 * Math.PI * GAUGE_RADIUS;
/** Angle between the top of the gauge and either end of the track. */
const gaugeTrackEndAngle = GAUGE_TRACK_RATIO * Math.PI;
const gaugeTrackEndOffsetX = GAUGE_RADIUS * Math.sin(gaugeTrackEndAngle);
const gaugeTrackEndY = GAUGE_CENTER - GAUGE_RADIUS * Math.cos(gaugeTrackEndAngle);
const gaugeTrackSvgPath = [
  `M ${GAUGE_CENTER - gaugeTrackEndOffsetX} ${gaugeTrackEndY}`,
  `A ${GAUGE_RADIUS} ${GAUGE_RADIUS} 0 1 1 ${GAUGE_CENTER + gaugeTrackEndOffsetX} ${gaugeTrackEndY}`,
].join(' ');

// Distances from the center of the gauge to the center of each label. The labels are below the ends of the track.
const gaugeLabelOffsetX = Math.cos(Math.PI / 6) * GAUGE_OUTER_RADIUS - 20;
const gaugeLabelOffsetY = Math.sin(Math.PI / 6) * GAUGE_OUTER_RADIUS + 30;
const gaugeLabelWidth = 2 * gaugeLabelOffsetX;
const GAUGE_LABEL_HEIGHT = 20;

interface VehicleBeaconProximityProps {
  beaconDetails: BeaconDetails;
  vehicleDetails: {name?: string | null};
}

/** Helps the worker find a lost vehicle: the gauge fills up as the worker gets closer to the vehicle's beacon. */
export function VehicleBeaconProximity({beaconDetails, vehicleDetails}: VehicleBeaconProximityProps) {
  const proximity = getBeaconProximity(beaconDetails);
  // Empty the gauge when the signal is lost, even if `beaconDetails` still contains a distance.
  const fill = proximity === BeaconProximity.Unknown ? 0 : 1 - getBeaconDistanceRatio(beaconDetails);

  useEffect(() => {
    vibrate(FeedbackType.Medium);
  }, [proximity]);

  const fillLength = useSharedValue(0);
  useEffect(() => {
    fillLength.value = withTiming(fill * GAUGE_TRACK_LENGTH, {duration: 500, easing: Easing.out(Easing.ease)});
  }, [fill, fillLength]);
  const fillProps = useAnimatedProps(() => ({
    strokeDasharray: [fillLength.value, GAUGE_SIZE * 4],
    // Hide the line while it's empty, because its round caps would still show as a dot.
    strokeOpacity: fillLength.value > 0 ? 1 : 0,
  }));

  const {far, near} = $tk.global.vehicleDetails.proximity;
  return (
    <View style={styles.root}>
      <Text type="HeadingXS" intlId={$tk.global.vehicleDetails.proximity[proximity]} />
      <View style={styles.gauge}>
        <Svg width={GAUGE_SIZE} height={GAUGE_SIZE}>
          <Path
            d={gaugeTrackSvgPath}
            fill="none"
            stroke={Colors.content.secondary}
            strokeWidth={GAUGE_STROKE_WIDTH}
            strokeLinecap="round"
          />
          <AnimatedSvgPath
            animatedProps={fillProps}
            d={gaugeTrackSvgPath}
            fill="none"
            stroke={getBeaconDistanceColor(beaconDetails)}
            strokeWidth={GAUGE_STROKE_WIDTH}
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
          style={[styles.label, {left: GAUGE_CENTER - gaugeLabelWidth}]}
        />
        <Text type="BodySRegular" intlId={near} numberOfLines={1} style={[styles.label, {left: GAUGE_CENTER}]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  root: {alignItems: 'center', gap: 16},
  // The gauge fills from the left even in right-to-left languages, so "far" must always be on the left.
  gauge: {direction: 'ltr', width: GAUGE_SIZE, height: GAUGE_CENTER + gaugeLabelOffsetY + GAUGE_LABEL_HEIGHT / 2},
  center: {
    position: 'absolute',
    top: GAUGE_STROKE_WIDTH,
    left: GAUGE_STROKE_WIDTH,
    width: GAUGE_SIZE - 2 * GAUGE_STROKE_WIDTH,
    height: GAUGE_SIZE - 2 * GAUGE_STROKE_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: {
    position: 'absolute',
    top: GAUGE_CENTER + gaugeLabelOffsetY - GAUGE_LABEL_HEIGHT / 2,
    width: gaugeLabelWidth,
    height: GAUGE_LABEL_HEIGHT,
    textAlign: 'center',
  },
});
