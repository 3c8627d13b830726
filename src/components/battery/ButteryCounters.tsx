import {StyleSheet, View} from 'react-native';

import {Colors, Icon, Text} from '../../uikit';

interface ButteryCountersProps {
  fullBatteries?: number;
  emptyBatteries?: number;
  faultyBatteries?: number;
  /** Color of the numbers. */
  color?: string;
}

export function ButteryCounters({
  fullBatteries,
  emptyBatteries,
  faultyBatteries,
  color = Colors.content.primary,
}: ButteryCountersProps) {
  const counters = [
    {count: emptyBatteries, iconName: 'battery-empty', iconColor: Colors.red700},
    {count: fullBatteries, iconName: 'battery-full', iconColor: Colors.green700},
    {count: faultyBatteries, iconName: 'battery-faulty', iconColor: Colors.content.secondary},
  ] as const;
  return (
    <View style={styles.row}>
      {counters.map(
        ({count, iconName, iconColor}) =>
          !!count && (
            <View key={iconName} style={styles.counter}>
              <Icon name={iconName} size={20} color={iconColor} />
              <Text type="BodyMAccent" color={color}>
                {count}
              </Text>
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 6},
  counter: {flexDirection: 'row', alignItems: 'center', gap: 6},
});
