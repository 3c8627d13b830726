import {StyleSheet, View} from 'react-native';

import {RemoveButton} from '../../components/buttons/RemoveButton';
import {TouchableArea} from '../../components/buttons/TouchableArea';
import {ChargerResponsibilityAreaScheduleState} from '../../gen/didodoVazaz/enums/ChargerResponsibilityAreaScheduleState';
import type {ResponsibilityAreaSchedule} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {Colors, Icon, Text} from '../../uikit';
import {formatDateIfValid} from '../../utils/formatDateTime';
import {useDriverName} from './useDriverName';

interface AreasScheduleTimeProps {
  labelIntlId: string;
  /** Unix timestamp in seconds. */
  time: number;
}

const AreasScheduleTime = ({labelIntlId, time}: AreasScheduleTimeProps) => (
  <View style={styles.time}>
    <Text type="BodySRegular" color={Colors.content.secondary} intlId={labelIntlId} />
    <Text type="BodySAccent" style={styles.moment}>
      {formatDateIfValid(time * 1000, 'EEEE, MMM d, HH:mm')}
    </Text>
  </View>
);

interface AreaSchedulesItemProps {
  schedule: ResponsibilityAreaSchedule;
  onEditPress: () => void;
  onRemovePress: () => void;
}

export function AreaSchedulesItem({schedule, onEditPress, onRemovePress}: AreaSchedulesItemProps) {
  const {start_datetime: start, end_datetime: end} = schedule.schedule_rule_dto;
  const name = useDriverName(schedule);
  return (
    <View style={styles.row}>
      {/* Don't put the remove button inside the edit button, because screen readers can't reach nested buttons. */}
      <TouchableArea style={styles.edit} onPress={onEditPress}>
        <Icon name="edit" size={20} color={Colors.content.secondary} />
        <View style={styles.texts}>
          <View style={styles.driver}>
            <Text type="BodyMAccent" numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            {schedule.state === ChargerResponsibilityAreaScheduleState.ACTIVE && <View style={styles.active} />}
          </View>
          <View style={styles.times}>
            <AreasScheduleTime labelIntlId={$tk.global.from} time={start ?? 0} />
            {!!end && <AreasScheduleTime labelIntlId={$tk.global.to} time={end} />}
          </View>
        </View>
      </TouchableArea>
      <RemoveButton onPress={onRemovePress} style={styles.remove} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingRight: 16},
  edit: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12, paddingLeft: 26},
  texts: {flex: 1, gap: 8},
  driver: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flexShrink: 1},
  active: {width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.bg.actionPrimary},
  times: {flexDirection: 'row', flexWrap: 'wrap', gap: 6},
  time: {
    flexDirection: 'row',
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: Colors.bg.neutralSecondary,
  },
  moment: {flexShrink: 1},
  remove: {marginLeft: 8},
});
