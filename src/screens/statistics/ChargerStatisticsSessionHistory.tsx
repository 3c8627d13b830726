import type {ChargerStatistics} from '../../gen/didodoVazaz/records/ChargerStatistics';
import {Text} from '../../uikit';
import {ChargerStatisticsSessionHistoryItem} from './ChargerStatisticsSessionHistoryItem';
import {SessionDay} from './SessionDay';
import {statisticsStyles} from './statisticsStyles';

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
  return (
    <>
      <Text type="HeadingS" intlId={texts.tasksHistoryTitle} style={statisticsStyles.title} testID={ids.title} />
      {days.map(([day, items]) => (
        <SessionDay key={day} day={day} count={items.length}>
          {items.map((item, index) => (
            <ChargerStatisticsSessionHistoryItem
              key={item.task_id}
              sessionHistoryItem={item}
              isLast={index === items.length - 1}
              onPress={onSessionItemPress}
            />
          ))}
        </SessionDay>
      ))}
    </>
  );
}
