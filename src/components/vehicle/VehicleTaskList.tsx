import {useNavigation} from '@react-navigation/native';
import {Fragment, type ReactNode} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import {VehicleTaskPriority} from '../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {VehicleTaskState} from '../../gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';
import {getEnumName} from '../../gen/didodoVazaz/enumUtils';
import type {VehicleTask} from '../../gen/didodoVazaz/records/VehicleTask';
import {getVehicleTaskTypeIntlId} from '../../rdx/vehicle/vehicleLabels';
import {Colors, Icon, Text} from '../../uikit';
import {getExtendedTestID} from '../../utils/testID';
import {BaseRowComponent} from '../rows/BaseRowComponent';
import {VehicleTaskIcon} from './VehicleTaskIcon';

const intlIds = $tk.views.VehicleTaskList;
const testIds = $tid.components.VehicleTaskList;

const priorityColors: Partial<Record<VehicleTaskPriority, string>> = {
  [VehicleTaskPriority.LOW]: Colors.neutral600,
  [VehicleTaskPriority.CRITICAL]: Colors.red500,
  [VehicleTaskPriority.HIGH]: Colors.content.warningPrimary,
};

interface SearchAttemptsProps {
  searchAttemptsCount?: number | null;
}

/** Shows the priority unless it is normal, a note if the task is in progress, and the number of search attempts. */
function VehicleTaskSummaryText({task, searchAttemptsCount}: SearchAttemptsProps & {task: VehicleTask}) {
  const {formatMessage} = useIntl();
  const parts: ReactNode[] = [];
  const add = (testID: string, text: string, color: string = Colors.content.secondary) =>
    parts.push(
      <Text key={testID} type="BodySRegular" color={color} testID={testID}>
        {text}
      </Text>,
    );

  const priority = getEnumName(VehicleTaskPriority, task.priority);
  if (priority && task.priority !== VehicleTaskPriority.NORMAL) {
    const value = formatMessage({id: $tk.global.vehicleTaskPriority[priority]});
    add(testIds.priority, formatMessage({id: intlIds.vehicleTaskPriority}, {value}), priorityColors[task.priority]);
  }
  if (task.state === VehicleTaskState.IN_PROGRESS) {
    add(testIds.state, formatMessage({id: $tk.global.vehicleTaskState.in_progress}));
  }
  if (task.task_type === VehicleTaskType.SEARCH && searchAttemptsCount != null) {
    add(testIds.attempts, formatMessage({id: intlIds.vehicleTaskAttempts}, {count: searchAttemptsCount}));
  }
  if (!parts.length) return null;
  return (
    <Text type="BodySRegular" color={Colors.content.secondary}>
      {parts.map((part, index) => (
        <Fragment key={index}>
          {index > 0 && ' • '}
          {part}
        </Fragment>
      ))}
    </Text>
  );
}

interface VehicleTaskListProps extends SearchAttemptsProps {
  vehicleTasks?: VehicleTask[] | null;
}

export function VehicleTaskList({vehicleTasks, searchAttemptsCount}: VehicleTaskListProps) {
  const navigation = useNavigation();
  if (!vehicleTasks) return null;
  return (
    <>
      <Text type="HeadingXS" intlId={intlIds.title} intlValues={{count: vehicleTasks.length}} />
      {vehicleTasks.map((task, index) => (
        <View
          // The index keeps keys unique if the vehicle has two tasks of the same type.
          key={`${index} ${task.task_type}`}
          style={index > 0 && styles.notFirst}
          testID={getExtendedTestID(testIds.view, String(index))}
        >
          <BaseRowComponent
            isRow
            noBorder
            icon={<VehicleTaskIcon taskType={task.task_type} />}
            rightPart={<Icon name="chevron-right" size={24} />}
            onPress={() => navigation.navigate('VehicleTaskDetailsScreen', {taskInteraction: task})}
            style={styles.row}
            testID={getExtendedTestID(testIds.taskItem, task.task_type)}
          >
            <View style={styles.texts}>
              <Text type="BodyMRegular" intlId={getVehicleTaskTypeIntlId(task.task_type)} testID={testIds.type} />
              <VehicleTaskSummaryText task={task} searchAttemptsCount={searchAttemptsCount} />
            </View>
          </BaseRowComponent>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  notFirst: {borderTopWidth: 1, borderTopColor: Colors.border.neutralSecondary},
  row: {minHeight: 56},
  texts: {flex: 1, marginLeft: 4},
});
