import {memo} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import {TouchableArea} from '../../components/buttons/TouchableArea';
import {HintModal} from '../../components/modals/HintModal';
import {useDayFormatters} from '../../components/period/useDayFormatters';
import type {MechanicPerformance} from '../../gen/didodoVazaz/records/MechanicStatistics';
import {Colors, Icon, Text} from '../../uikit';
import {useUserFullName} from '../../utils/hooks/useUserFullName';
import {LabeledCountText} from './LabeledCountText';

const intlIds = $tk.views.RepairStatisticsScreen;

interface MechanicStatisticsItemProps {
  mechanicId: number;
  mechanicStatisticsData: MechanicPerformance;
  onPress: (mechanicId: number, mechanicName: string) => void;
}

export const MechanicStatisticsItem = memo(function MechanicStatisticsItem({
  mechanicId,
  mechanicStatisticsData: mechanic,
  onPress,
}: MechanicStatisticsItemProps) {
  const intl = useIntl();
  const {formatDateTimeWithDay} = useDayFormatters();
  const name = useUserFullName(mechanic);
  const formatMoment = (seconds: number) => ({date: formatDateTimeWithDay(seconds * 1000)});
  return (
    <View style={styles.card}>
      {/* Placed behind the content, because the content has a hint button, and buttons can't be nested. */}
      <TouchableArea accessibilityLabel={name} onPress={() => onPress(mechanicId, name)} style={styles.button} />
      <View style={styles.texts}>
        <View style={styles.header}>
          <Text type="BodyLAccent" numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
            {name}
          </Text>
          <Icon name="chevron-right" size={16} color={Colors.content.secondary} />
        </View>
        <Text
          type="BodyMRegular"
          intlId={intlIds.firstRepairAt}
          intlValues={formatMoment(mechanic.first_task_resolved_at)}
        />
        {!!mechanic.last_task_resolved_at && (
          <Text
            type="BodyMRegular"
            intlId={intlIds.lastRepairAt}
            intlValues={formatMoment(mechanic.last_task_resolved_at)}
          />
        )}
      </View>
      <View style={styles.hours}>
        <View style={styles.texts}>
          <LabeledCountText
            count={mechanic.hours_worked}
            countType="HeadingS"
            labelIntlId={$tk.views.StatisticsScreen.chargerHoursWorked}
          />
        </View>
        <HintModal
          title={intl.formatMessage({id: intlIds.hoursWorkedHintTitle})}
          text={intl.formatMessage({id: intlIds.hoursWorkedHintMessage})}
        />
      </View>
      <View style={styles.texts}>
        <LabeledCountText
          count={mechanic.vehicles_repaired}
          countType="HeadingS"
          labelIntlId={intlIds.vehiclesRepaired}
          labelIntlValues={{amount: mechanic.vehicles_repaired}}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {gap: 4, marginHorizontal: 24, padding: 12},
  button: {position: 'absolute', inset: 0, borderRadius: 12, backgroundColor: Colors.layer.floor1},
  texts: {gap: 4, pointerEvents: 'none'},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flex: 1},
  hours: {flexDirection: 'row', alignItems: 'center', gap: 4, pointerEvents: 'box-none'},
});
