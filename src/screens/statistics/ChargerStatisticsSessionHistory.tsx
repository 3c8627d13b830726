import isEmpty from 'lodash/isEmpty';
import {type ReactNode} from 'react';

import type {ChargerStatistics} from '../../gen/didodoVazaz/records/ChargerStatistics';
import {Text} from '../../uikit';
import {ChargerStatisticsSessionHistoryItem} from './ChargerStatisticsSessionHistoryItem';
import {SessionHistoryList} from './SessionHistoryList';
import {statisticsStyles} from './statisticsStyles';

interface ChargerStatisticsSessionHistoryProps {
  sessionHistory?: ChargerStatistics['session_history'];
  onSessionItemPress: (taskId: number) => void;
  /** Content above the history. It scrolls together with the history. */
  children: ReactNode;
}

export const ChargerStatisticsSessionHistory = ({
  sessionHistory,
  onSessionItemPress,
  children,
}: ChargerStatisticsSessionHistoryProps) => (
  <SessionHistoryList
    sessionHistory={sessionHistory}
    getId={({task_id}) => task_id}
    renderItem={(item, isLast) => (
      <ChargerStatisticsSessionHistoryItem sessionHistoryItem={item} isLast={isLast} onPress={onSessionItemPress} />
    )}
    testID={$tid.components.ChargerStatisticsData.scrollView}
  >
    {children}
    {!isEmpty(sessionHistory) && (
      <Text
        type="HeadingS"
        intlId={$tk.views.StatisticsScreen.tasksHistoryTitle}
        style={statisticsStyles.title}
        testID={$tid.components.ChargerStatisticsTaskHistory.title}
      />
    )}
  </SessionHistoryList>
);
