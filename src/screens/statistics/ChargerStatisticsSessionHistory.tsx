import {format} from 'date-fns/format';
import {subDays} from 'date-fns/subDays';
import {StyleSheet, View} from 'react-native';

import type {ChargerStatistics} from '../../gen/didodoVazaz/records/ChargerStatistics';
import {Colors, Text} from '../../uikit';
import {ChargerStatisticsSessionHistoryItem} from './ChargerStatisticsSessionHistoryItem';
import {statisticsStyles} from './statisticsStyles';

const toDayKey = (day: Date) => format(day, 'MM-dd-yyyy');

interface ChargerStatisticsSessionHistoryProps {
  sessionHistory: ChargerStatistics['session_history'];
  onSessionItemPress: (taskId: number) => void;
}

export function ChargerStatisticsSessionHistory({
  sessionHistory,
  onSessionItemPress,
}: ChargerStatisticsSessionHistoryProps) {
  const days = Object.entries(sessionHistory);
  if (!days.length) return null;
  const texts = $tk.views.StatisticsScreen;
  const ids = $tid.components.ChargerStatisticsTaskHistory;
  const now = new Date();
  const labels: Partial<Record<string, string>> = {
    [toDayKey(now)]: texts.today,
    [toDayKey(subDays(now, 1))]: texts.yesterday,
  };
  return (
    <>
      <Text type="HeadingS" intlId={texts.tasksHistoryTitle} style={statisticsStyles.title} testID={ids.title} />
      {days.map(([day, items]) => (
        <View key={day} style={styles.day}>
          <View style={styles.header}>
            <Text type="BodyMAccent" intlId={labels[day]} testID={ids.date}>
              {day}
            </Text>
            <Text
              type="BodyMRegular"
              color={Colors.content.secondary}
              intlId={texts.totalSessionHistoryItems}
              intlValues={{value: items.length}}
              testID={ids.numberOfItems}
            />
          </View>
          <View style={styles.block}>
            {items.map((item, index) => (
              <ChargerStatisticsSessionHistoryItem
                key={item.task_id}
                sessionHistoryItem={item}
                isLast={index === items.length - 1}
                onPress={onSessionItemPress}
              />
            ))}
          </View>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  day: {gap: 8, marginHorizontal: 24},
  header: {flexDirection: 'row', justifyContent: 'space-between', gap: 8},
  block: {paddingHorizontal: 12, borderRadius: 12, backgroundColor: Colors.layer.floor1},
});
