import {StyleSheet, View} from 'react-native';

import {RoundIcon} from '../../components/RoundIcon';
import {VehicleType} from '../../gen/didodoVazaz/enums/VehicleType';
import type {StatisticsSessionDetail} from '../../gen/didodoVazaz/records/StatisticsSessionDetail';
import {Colors, Text} from '../../uikit';
import {formatDateIfValid} from '../../utils/formatDateTime';
import {TaskTypeLabel} from './TaskTypeLabel';

export function SessionItemDetailHeader({sessionDetail}: {sessionDetail: StatisticsSessionDetail}) {
  const {task_type, timestamp, vehicle_type, charger_responsibility_area: area} = sessionDetail;
  const ids = $tid.screens.SessionItemDetailScreen;
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <TaskTypeLabel type="HeadingXS" taskType={task_type} testID={ids.taskType} />
        <View style={styles.line}>
          <Text type="BodyMRegular" color={Colors.content.secondary} style={styles.place} testID={ids.timeDone}>
            {!!timestamp && formatDateIfValid(timestamp * 1000, 'HH:mm')}
            {!!timestamp && area && ' • '}
            {area && (
              <Text
                type="BodyMRegular"
                color={Colors.content.secondary}
                intlId={$tk.views.SessionItemDetailScreen.cityAreaName}
                intlValues={{name: area.name}}
              />
            )}
          </Text>
          {area?.display_fill_color && <View style={[styles.dot, {backgroundColor: area.display_fill_color}]} />}
        </View>
      </View>
      <RoundIcon
        iconName={vehicle_type === VehicleType.EBIKE ? 'bike' : 'scooter'}
        iconSize={36}
        iconTint={Colors.content.primaryInverted}
        iconBackgroundColor={Colors.content.secondary}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingVertical: 12},
  texts: {flex: 1},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  place: {flexShrink: 1, minHeight: 24},
  dot: {width: 8, height: 8, borderRadius: 4},
});
