import {memo} from 'react';
import {View} from 'react-native';

import type {ChargerStatistics} from '../../gen/didodoVazaz/records/ChargerStatistics';
import {Text} from '../../uikit';
import {ChargerStatisticsTaskCard} from './ChargerStatisticsTaskCard';
import {getTypedEntries} from './getTypedEntries';
import {LabeledValueRow, LabeledValueView} from './LabeledValueView';
import {StatisticsCard} from './StatisticsCard';
import {statisticsStyles} from './statisticsStyles';

export const ChargerStatisticsData = memo(function ChargerStatisticsData({
  chargerStatistics: {summary, per_task, per_task_breakdown},
}: {
  chargerStatistics: ChargerStatistics;
}) {
  const intlIds = $tk.views.StatisticsScreen;
  const ids = $tid.components.ChargerStatisticsSummary;
  return (
    <>
      <View style={statisticsStyles.title} testID={$tid.components.ChargerStatisticsData.view}>
        <Text
          type="HeadingS"
          intlId={intlIds.chargerStatsTitle}
          testID={$tid.components.ChargerStatisticsTaskCard.title}
        />
      </View>
      <StatisticsCard radius={8} testID={ids.view}>
        <Text type="HeadingXS" intlId={intlIds.summaryTasksTitle} />
        <LabeledValueView
          labelIntlId={intlIds.completedTasksLabel}
          value={summary.total_completed_tasks}
          valueType="HeadingL"
          testID={ids.completed}
        />
        <LabeledValueRow>
          <LabeledValueView
            labelIntlId={intlIds.avgPerHourLabel}
            value={summary.average_task_per_hour}
            testID={ids.avgPerHour}
          />
          <LabeledValueView
            labelIntlId={intlIds.hoursWorkedLabel}
            value={summary.hours_worked}
            testID={ids.workedHours}
          />
        </LabeledValueRow>
      </StatisticsCard>
      {getTypedEntries(per_task).map(([type]) => {
        const taskStatuses = per_task_breakdown[type];
        return taskStatuses && <ChargerStatisticsTaskCard key={type} taskType={type} taskStatuses={taskStatuses} />;
      })}
    </>
  );
});
