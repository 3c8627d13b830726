import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {RoundIcon} from '../../components/RoundIcon';
import {BaseRowComponent} from '../../components/rows/BaseRowComponent';
import {VehicleIcon} from '../../components/vehicle/VehicleIcon';
import {VehicleTaskIcon} from '../../components/vehicle/VehicleTaskIcon';
import {VehicleTaskStatus} from '../../gen/didodoVazaz/enums/VehicleTaskStatus';
import {VehicleType} from '../../gen/didodoVazaz/enums/VehicleType';
import type {StatisticsSessionHistoryItem} from '../../gen/didodoVazaz/records/ChargerStatistics';
import {Colors, Icon, Text} from '../../uikit';
import {formatDateIfValid} from '../../utils/formatDateTime';
import {getExtendedTestID} from '../../utils/testID';
import {TaskTypeLabel} from './TaskTypeLabel';

const ids = $tid.components.ChargerStatisticsTaskHistory;

function VehicleShortInfo({vehicleType, vehicleUuid}: {vehicleType: VehicleType; vehicleUuid: string}) {
  return (
    <View style={styles.vehicle}>
      <View testID={ids.vehicleIcon}>
        <VehicleIcon type={vehicleType} size={16} color={Colors.content.secondary} />
      </View>
      <Text type="BodySRegular" style={styles.code} testID={ids.UUID}>
        {vehicleUuid}
      </Text>
    </View>
  );
}

function TaskStatusText({task_status, task_fail_reasons = []}: StatisticsSessionHistoryItem) {
  if (task_status === VehicleTaskStatus.IN_PROGRESS) {
    return (
      <Text
        type="BodySRegular"
        color={Colors.content.actionPrimary}
        intlId={$tk.global.vehicleTaskStatus.in_progress}
        testID={ids.status}
      />
    );
  }
  if (task_status !== VehicleTaskStatus.FAILED) return null;
  return (
    <Text type="BodySRegular" testID={ids.status}>
      <Text type="BodySRegular" color={Colors.content.dangerPrimary} intlId={$tk.global.vehicleTaskStatus.failed} />
      <Text type="BodySRegular" color={Colors.content.dangerPrimary}>
        {': '}
      </Text>
      {task_fail_reasons.map(({translated_reason}) => translated_reason).join(' • ')}
    </Text>
  );
}

interface ChargerStatisticsSessionHistoryItemProps {
  sessionHistoryItem: StatisticsSessionHistoryItem;
  isLast?: boolean;
  onPress: (taskId: number) => void;
}

export const ChargerStatisticsSessionHistoryItem = memo(function ChargerStatisticsSessionHistoryItem({
  sessionHistoryItem: item,
  isLast,
  onPress,
}: ChargerStatisticsSessionHistoryItemProps) {
  const {task_id, task_type, timestamp, vehicle_model, vehicle_uuid} = item;
  return (
    <BaseRowComponent
      isRow
      noBorder={isLast}
      onPress={() => onPress(task_id)}
      icon={
        <View testID={ids.taskIcon}>
          <RoundIcon
            size={32}
            iconBackgroundColor={Colors.bg.neutralSecondary}
            icon={<VehicleTaskIcon taskType={task_type} />}
          />
        </View>
      }
      rightPart={
        <View style={styles.right}>
          <VehicleShortInfo
            vehicleType={vehicle_model.includes('ebike') ? VehicleType.EBIKE : VehicleType.SCOOTER}
            vehicleUuid={vehicle_uuid}
          />
          <Icon name="chevron-right" size={16} color={Colors.content.secondary} />
        </View>
      }
      testID={getExtendedTestID(ids.historyItem, String(task_id))}
    >
      <View style={styles.texts}>
        <TaskTypeLabel type="BodyMRegular" taskType={task_type} testID={ids.taskType} />
        {!!timestamp && (
          <Text type="BodySRegular" color={Colors.content.secondary} testID={ids.timeDone}>
            {formatDateIfValid(timestamp * 1000, 'HH:mm')}
          </Text>
        )}
        <TaskStatusText {...item} />
      </View>
    </BaseRowComponent>
  );
});

const styles = StyleSheet.create({
  texts: {flex: 1},
  right: {flexDirection: 'row', alignItems: 'center', gap: 8},
  vehicle: {flexDirection: 'row', alignItems: 'center', gap: 4},
  code: {minWidth: 60},
});
