import {StyleSheet, View} from 'react-native';

import {RoundIcon} from '../../components/RoundIcon';
import {Separator} from '../../components/screen/Separator';
import {VehicleTaskIcon} from '../../components/vehicle/VehicleTaskIcon';
import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';
import type {TaskStatusCounts} from '../../gen/didodoVazaz/records/ChargerStatistics';
import {Colors} from '../../uikit';
import {getExtendedTestID} from '../../utils/testID';
import {getTaskColor} from './getTaskColor';
import {LabeledValueRow, LabeledValueView} from './LabeledValueView';
import {StatisticsCard} from './StatisticsCard';
import {TaskTypeLabel} from './TaskTypeLabel';

/**
 * Icon colors, keyed by task type. Types that aren't listed have a dark background in the light theme and a light one
 * in the dark theme, so their icon color must change with the theme as well.
 */
const iconColorByTaskType: Partial<Record<VehicleTaskType, string>> = {
  [VehicleTaskType.COLLECT]: Colors.white,
  [VehicleTaskType.SAFETY_CHECK]: Colors.white,
  [VehicleTaskType.DEPLOY]: Colors.white,
  [VehicleTaskType.SEARCH]: Colors.static.content.primaryDark,
};

interface ChargerStatisticsTaskCardProps {
  taskType: VehicleTaskType;
  taskStatuses: TaskStatusCounts;
}

export function ChargerStatisticsTaskCard({taskType, taskStatuses}: ChargerStatisticsTaskCardProps) {
  const {
    total_tasks_completed_in_period: completed,
    total_tasks_in_progress_in_period: inProgress,
    total_tasks_failed_in_period: failed,
  } = taskStatuses;
  if (!completed && !inProgress && !failed) return null;
  const intlIds = $tk.views.StatisticsScreen;
  const ids = $tid.components.ChargerStatisticsTaskCard;
  return (
    <StatisticsCard testID={getExtendedTestID(ids.taskItem, taskType)}>
      <View style={styles.title}>
        <View testID={ids.taskIcon}>
          <RoundIcon
            size={32}
            iconBackgroundColor={getTaskColor(taskType)}
            icon={
              <VehicleTaskIcon
                taskType={taskType}
                size={16}
                color={iconColorByTaskType[taskType] ?? Colors.content.primaryInverted}
              />
            }
          />
        </View>
        <TaskTypeLabel type="BodyLAccent" taskType={taskType} testID={ids.type} />
      </View>
      {completed > 0 && (
        <LabeledValueView
          labelIntlId={intlIds.completedTasksLabel}
          value={completed}
          valueType="HeadingL"
          testID={ids.completed}
        />
      )}
      {inProgress > 0 && failed > 0 && <Separator noPadding />}
      {(inProgress > 0 || failed > 0) && (
        <LabeledValueRow>
          {inProgress > 0 && (
            <LabeledValueView labelIntlId={intlIds.inProgress} value={inProgress} testID={ids.inProgress} />
          )}
          {failed > 0 && <LabeledValueView labelIntlId={intlIds.failed} value={failed} testID={ids.failed} />}
        </LabeledValueRow>
      )}
    </StatisticsCard>
  );
}

const styles = StyleSheet.create({title: {flexDirection: 'row', alignItems: 'center', gap: 8}});
