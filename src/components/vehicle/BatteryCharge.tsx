import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Text} from '../../uikit';

/** Charge levels in percent. At or below them, the battery is shown in a different color. */
export const BatteryChargeLevel = {WARNING: 30, CRITICAL: 10} as const;

interface BatteryChargeProps {
  isFaulty?: boolean;
  /** Charge level in percent. */
  chargeLevel?: number | null;
  style?: StyleProp<ViewStyle>;
}

function getFillColor(chargeLevel: number): string {
  if (!chargeLevel || chargeLevel > BatteryChargeLevel.WARNING) return Colors.bg.positivePrimary;
  return chargeLevel > BatteryChargeLevel.CRITICAL ? Colors.bg.warningPrimary : Colors.bg.dangerPrimary;
}

export function BatteryCharge({isFaulty = false, chargeLevel, style}: BatteryChargeProps) {
  const percent = chargeLevel ?? 0;
  return (
    <View style={[styles.battery, style]}>
      <View style={styles.cell}>
        {!isFaulty && <View style={[styles.fill, {width: `${percent}%`, backgroundColor: getFillColor(percent)}]} />}
        <Text type="BodyXSAccent" numberOfLines={1}>
          {isFaulty ? '(×_×)' : `${percent}%`}
        </Text>
      </View>
      <View style={styles.terminal} />
    </View>
  );
}

const styles = StyleSheet.create({
  battery: {flexDirection: 'row', alignItems: 'center'},
  cell: {
    width: 44,
    height: 24,
    borderRadius: 6,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.bg.neutralSecondary,
  },
  fill: {position: 'absolute', left: 0, top: 0, bottom: 0},
  terminal: {
    width: 2,
    height: 8,
    borderTopRightRadius: 2,
    borderBottomRightRadius: 2,
    backgroundColor: Colors.bg.neutralSecondary,
  },
});
