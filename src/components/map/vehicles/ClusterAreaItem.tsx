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

const getRingSize = (count: number) => (count < 10 ? 25 : count < 100 ? 35 : count < 500 ? 45 : 55);

/** Returns the offset that places the badge on the ring, at the top right. */
function getBadgeOffset(ringSize: number) {
  const radius = ringSize / 2;
  const distanceFromCornerToRing = radius * Math.SQRT2 - radius;
  return (distanceFromCornerToRing - BADGE_SIZE / 3) / Math.SQRT2;
}

export function ClusterAreaItem({clusterArea, onClusterPress}: ClusterAreaItemProps) {
  const {area_id: id, centroid, name, color = Colors.black, count} = clusterArea;
  const center: LngLat = [centroid.lng, centroid.lat];
  const side = getRingSize(count);
  const offset = getBadgeOffset(side);
  const square = (length: number) => ({width: length, height: length});
  const disc = (length: number) => ({...square(length), borderRadius: side / 2});
  return (
    <MapMarker id={`clusterPointCount${id}`} lngLat={center}>
      <Pressable style={[styles.centred, square(side + 9.5)]} onPress={() => onClusterPress?.(center, count)}>
        <View style={[styles.centred, styles.back, disc(side + 2)]}>
          <View style={[styles.centred, styles.ring, disc(side), {borderColor: color}]}>
            <Text
              type="BodySAccent"
              style={[styles.text, {fontSize: side / 3, lineHeight: side / 2}]}
              allowFontScaling={false}
            >
              {String(count)}
            </Text>
          </View>
        </View>
        <View style={[styles.centred, styles.badge, {top: offset, right: offset, backgroundColor: color}]}>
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
