import {StyleSheet, View} from 'react-native';

import {useDayFormatters} from '../../components/period/useDayFormatters';
import type {BatteryInventoryReport} from '../../rdx/batteryInventory/reports/types';
import {Icon, Text} from '../../uikit';
import {useUserFullName} from '../../utils/hooks/useUserFullName';

/** `day` is the start of the day as a Unix timestamp in seconds. */
export function DayGroupHeader({day}: {day: number}) {
  const {formatDateWithDay} = useDayFormatters();
  return (
    <Text type="BodyLAccent" style={styles.day} accessibilityRole="header">
      {formatDateWithDay(day * 1000)}
    </Text>
  );
}

interface InitiatorGroupHeaderProps {
  initiatorId: number;
  initiator: BatteryInventoryReport['initiator'];
}

export function InitiatorGroupHeader({initiatorId, initiator}: InitiatorGroupHeaderProps) {
  const fullName = useUserFullName({...initiator, id: initiatorId});
  return (
    <View style={styles.initiator}>
      <Icon name="user-filled" size={20} />
      <Text type="BodyMRegular" style={styles.name}>
        {fullName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  day: {marginTop: 24, marginHorizontal: 24},
  initiator: {flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 16, marginHorizontal: 24},
  name: {flexShrink: 1},
});
