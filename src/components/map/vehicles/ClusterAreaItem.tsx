import {StyleSheet, View} from 'react-native';

import type {LngLat} from '../../../platform/map/map.types';
import {MapMarker} from '../../../platform/map/MapMarker';
import {Colors, Text} from '../../../uikit';
import {Pressable} from '../../../uikit/press/touchables';

export interface ClusterArea {
  area_id: number;
  centroid: {lat: number; lng: number};
  name: string;
  color?: string;
  count: number;
}

interface ClusterAreaItemProps {
  clusterArea: ClusterArea;
  onClusterPress?(center: LngLat, count: number): void;
}

const BADGE_SIZE = 15;
/** How much wider and higher the touch area is than the ring. */
const TOUCH_AREA_EXTRA_SIZE = 9.5;

function getRingSize(count: number) {
  if (count < 10) return 25;
  if (count < 100) return 35;
  return count < 500 ? 45 : 55;
}

/** Returns the distance from the top and from the right that places the badge on the ring. */
function getBadgeOffset(ringSize: number) {
  const radius = ringSize / 2;
  const distanceFromCornerToRing = radius * Math.SQRT2 - radius;
  const diagonalOffset = distanceFromCornerToRing - BADGE_SIZE / 3;
  return diagonalOffset / Math.SQRT2;
}

export function ClusterAreaItem({clusterArea, onClusterPress}: ClusterAreaItemProps) {
  const {area_id: id, centroid, name, color = Colors.black, count} = clusterArea;
  const center: LngLat = [centroid.lng, centroid.lat];
  const ringSize = getRingSize(count);
  const badgeOffset = getBadgeOffset(ringSize);
  const square = (size: number) => ({width: size, height: size});
  const disc = (size: number) => ({...square(size), borderRadius: ringSize / 2});
  return (
    <MapMarker id={`clusterPointCount${id}`} lngLat={center}>
      <Pressable
        style={[styles.centred, square(ringSize + TOUCH_AREA_EXTRA_SIZE)]}
        onPress={() => onClusterPress?.(center, count)}
      >
        <View style={[styles.centred, styles.back, disc(ringSize + 2)]}>
          <View style={[styles.centred, styles.ring, disc(ringSize), {borderColor: color}]}>
            <Text
              type="BodySAccent"
              style={[styles.text, {fontSize: ringSize / 3, lineHeight: ringSize / 2}]}
              allowFontScaling={false}
            >
              {String(count)}
            </Text>
          </View>
        </View>
        <View style={[styles.centred, styles.badge, {top: badgeOffset, right: badgeOffset, backgroundColor: color}]}>
          <Text type="BodySAccent" style={[styles.text, styles.badgeText]} allowFontScaling={false}>
            {name}
          </Text>
        </View>
      </Pressable>
    </MapMarker>
  );
}

const styles = StyleSheet.create({
  centred: {alignItems: 'center', justifyContent: 'center'},
  back: {backgroundColor: Colors.white},
  ring: {borderWidth: 2},
  text: {color: Colors.neutral900},
  badge: {position: 'absolute', width: BADGE_SIZE, height: BADGE_SIZE, borderRadius: BADGE_SIZE / 2},
  badgeText: {fontSize: BADGE_SIZE / 2, lineHeight: 10},
});
