import {format} from 'date-fns/format';
import {subDays} from 'date-fns/subDays';
import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';

const texts = $tk.views.StatisticsScreen;
const ids = $tid.components.ChargerStatisticsTaskHistory;

const toDayKey = (day: Date) => format(day, 'MM-dd-yyyy');

/** The older days read as the backend writes them. */
function getDayTextId(day: string): string | undefined {
  const now = new Date();
  if (day === toDayKey(now)) return texts.today;
  return day === toDayKey(subDays(now, 1)) ? texts.yesterday : undefined;
}

interface SessionDayProps {
  /** As "MM-dd-yyyy"; no label without it. */
  day?: string;
  count: number;
  children: ReactNode;
}

/** The card of one day's history under its heading. */
export const SessionDay = ({day, count, children}: SessionDayProps) => (
  <View style={styles.day}>
    <View style={styles.header}>
      {day && (
        <Text type="BodyMAccent" intlId={getDayTextId(day)} testID={ids.date}>
          {day}
        </Text>
      )}
      <Text
        type="BodyMRegular"
        color={Colors.content.secondary}
        intlId={texts.totalSessionHistoryItems}
        intlValues={{value: count}}
        testID={ids.numberOfItems}
      />
    </View>
    <View style={styles.block}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  day: {gap: 8, marginHorizontal: 24},
  header: {flexDirection: 'row', justifyContent: 'space-between', gap: 8},
  block: {paddingHorizontal: 12, borderRadius: 12, backgroundColor: Colors.layer.floor1},
});
