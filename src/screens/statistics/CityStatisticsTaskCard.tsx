import {StyleSheet, View} from 'react-native';

import {Separator} from '../../components/screen/Separator';
import type {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';
import type {CityTaskStatistics} from '../../gen/didodoVazaz/records/CityStatistics';
import {Colors} from '../../uikit';
import {getExtendedTestID} from '../../utils/testID';
import {LabeledValueRow, LabeledValueView} from './LabeledValueView';
import {StatisticsCard} from './StatisticsCard';
import {TaskTypeChart} from './TaskTypeChart';
import {TaskTypeLabel} from './TaskTypeLabel';

interface CityStatisticsTaskCardProps {
  task: CityTaskStatistics;
  type: VehicleTaskType;
}

export function CityStatisticsTaskCard({task, type}: CityStatisticsTaskCardProps) {
  const {
    total_tasks: total,
    total_tasks_completed_in_period: completed,
    total_tasks_failed_in_period: failed,
    total_tasks_in_progress_in_period: inProgress,
    total_tasks_created_in_period: created,
  } = task;
  if (!total && !completed) return null;
  // Multiply first, because 0.58 * 100 is slightly less than 58.
  const percent = total > 0 ? Math.floor((completed * 100) / total) : 100;
  const intlIds = $tk.views.StatisticsScreen;
  const ids = $tid.components.CityStatisticsTaskCard;
  return (
    <StatisticsCard testID={getExtendedTestID(ids.taskItem, type)}>
      <View style={styles.title}>
        <TaskTypeChart type={type} total={total} done={completed} />
        <TaskTypeLabel type="BodyLAccent" taskType={type} testID={ids.type} />
      </View>
      <LabeledValueView
        labelIntlId={intlIds.completedTasksLabel}
        value={`${completed} / ${total} (${percent}%)`}
        testID={ids.completed}
      />
      <LabeledValueRow>
        <LabeledValueView
          labelIntlId={intlIds.availableOnStart}
          value={task.total_tasks_opened_before_period}
          testID={ids.availableOnStart}
        />
        {created !== 0 && (
          <LabeledValueView
            labelIntlId={intlIds.newForThisPeriod}
            value={`+ ${created}`}
            color={Colors.content.actionSecondary}
            testID={ids.newForThisPeriod}
          />
        )}
      </LabeledValueRow>
      {(failed > 0 || inProgress > 0) && (
        <>
          <Separator noPadding />
          <LabeledValueRow>
            <LabeledValueView labelIntlId={intlIds.inProgress} value={inProgress} testID={ids.inProgress} />
            <LabeledValueView labelIntlId={intlIds.failed} value={failed} testID={ids.failed} />
          </LabeledValueRow>
        </>
      )}
    </StatisticsCard>
  );
}

const styles = StyleSheet.create({title: {flexDirection: 'row', alignItems: 'center', gap: 8}});
