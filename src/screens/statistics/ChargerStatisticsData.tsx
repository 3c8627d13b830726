import {memo} from 'react';
import {View} from 'react-native';

import type {ChargerStatistics} from '../../gen/didodoVazaz/records/ChargerStatistics';
import {Text} from '../../uikit';
import {Card} from './Card';
import {ChargerStatisticsTaskCard} from './ChargerStatisticsTaskCard';
import {Figure, FigureRow} from './Figure';
import {statisticsStyles} from './statisticsStyles';
import {typedEntries} from './typedEntries';

export const ChargerStatisticsData = memo(function ChargerStatisticsData({
  chargerStatistics: {summary, per_task, per_task_breakdown},
}: {
  chargerStatistics: ChargerStatistics;
}) {
  const texts = $tk.views.StatisticsScreen;
  const ids = $tid.components.ChargerStatisticsSummary;
  return (
    <>
      <View style={statisticsStyles.title} testID={$tid.components.ChargerStatisticsData.view}>
        <Text
          type="HeadingS"
          intlId={texts.chargerStatsTitle}
          testID={$tid.components.ChargerStatisticsTaskCard.title}
        />
      </View>
      <Card radius={8} testID={ids.view}>
        <Text type="HeadingXS" intlId={texts.summaryTasksTitle} />
        <Figure
          labelIntlId={texts.completedTasksLabel}
          value={summary.total_completed_tasks}
          valueType="HeadingL"
          testID={ids.completed}
        />
        <FigureRow>
          <Figure labelIntlId={texts.avgPerHourLabel} value={summary.average_task_per_hour} testID={ids.avgPerHour} />
          <Figure labelIntlId={texts.hoursWorkedLabel} value={summary.hours_worked} testID={ids.workedHours} />
        </FigureRow>
      </Card>
      {typedEntries(per_task).map(([type]) => {
        const taskStatuses = per_task_breakdown[type];
        return taskStatuses && <ChargerStatisticsTaskCard key={type} taskType={type} taskStatuses={taskStatuses} />;
      })}
    </>
  );
});
