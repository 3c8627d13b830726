import {StyleSheet, View} from 'react-native';

import {VehicleTaskState} from '../../../gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../../gen/didodoVazaz/enums/VehicleTaskType';
import {getVehicleTaskTypeIntlId} from '../../../rdx/vehicle/vehicleLabels';
import {Colors, Icon, type IconName, Text} from '../../../uikit';

const icons: Partial<Record<VehicleTaskState, IconName>> = {
  [VehicleTaskState.CLOSED]: 'check-circle-filled',
  [VehicleTaskState.FAILED]: 'circle-times-filled',
};

interface TaskStatusLabelProps {
  taskType: VehicleTaskType;
  taskState: VehicleTaskState;
}

function getTaskStatusColor({taskType, taskState}: TaskStatusLabelProps) {
  if (taskState === VehicleTaskState.FAILED) return Colors.bg.dangerPrimary;
  return taskType === VehicleTaskType.DEPLOY ? Colors.bg.promoPrimary : Colors.bg.positivePrimary;
}

export const TaskStatusLabel = ({taskType, taskState}: TaskStatusLabelProps) => (
  <View style={[styles.pill, {backgroundColor: getTaskStatusColor({taskType, taskState})}]}>
    <Text type="BodySRegular" color={Colors.content.primaryInverted} intlId={getVehicleTaskTypeIntlId(taskType)} />
    <Icon name={icons[taskState] ?? 'help'} size={14} color={Colors.content.primaryInverted} />
  </View>
);

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 100,
  },
});
