import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import type {VehicleType} from '../../gen/didodoVazaz/enums/VehicleType';
import {Text} from '../../uikit';
import {BatteryCharge} from './BatteryCharge';
import {LicensePlateLabel} from './LicensePlateLabel';
import {VehicleIcon} from './VehicleIcon';

interface VehicleCardHeaderProps {
  name?: string;
  plate?: string | null;
  type?: VehicleType;
  charge?: number;
  isBatteryFaulty?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const VehicleCardHeader = ({name, plate, type, charge, isBatteryFaulty, style}: VehicleCardHeaderProps) => (
  <View style={[styles.row, style]}>
    {plate && <LicensePlateLabel value={plate} containerStyle={styles.plate} />}
    <VehicleIcon type={type} />
    <Text type="HeadingS" numberOfLines={1} style={styles.name} testID={$tid.components.VehicleDetailsView.uuidTitle}>
      {name}
    </Text>
    <BatteryCharge chargeLevel={charge} isFaulty={isBatteryFaulty} />
  </View>
);

const styles = StyleSheet.create({
  // Leave room for the bottom sheet's close button.
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 28},
  // If there isn't enough room, the plate shrinks before the name does.
  plate: {minWidth: 56, maxWidth: '45%', flexShrink: 1000},
  name: {flexGrow: 1, flexShrink: 1},
});
