import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {TouchableArea} from '../../components/buttons/TouchableArea';
import {useDayFormatters} from '../../components/period/useDayFormatters';
import {Separator} from '../../components/screen/Separator';
import type {ChargerPerformance} from '../../gen/didodoVazaz/records/CityStatistics';
import {Colors, Icon, Text} from '../../uikit';
import {useUserFullName} from '../../utils/hooks/useUserFullName';
import {snakeCaseToWords} from '../../utils/snakeCaseToWords';
import {getExtendedTestID} from '../../utils/testID';
import {LabeledValueRow, LabeledValueView} from './LabeledValueView';
import {LastActionLabel} from './LastActionLabel';
import {statisticsStyles} from './statisticsStyles';

const roleIntlIds: Partial<Record<string, string>> = $tk.global.chargerTypes;

interface CityStatisticsChargerItemProps {
  charger: ChargerPerformance;
  onPress: (chargerId: number) => void;
}

export const CityStatisticsChargerItem = memo(function CityStatisticsChargerItem({
  charger,
  onPress,
}: CityStatisticsChargerItemProps) {
  const {formatDateTimeWithDay} = useDayFormatters();
  const name = useUserFullName(charger);
  const intlIds = $tk.views.StatisticsScreen;
  const ids = $tid.components.CityStatisticsChargerPerformance;
  const formatMoment = (seconds?: number | null) => (seconds ? formatDateTimeWithDay(seconds * 1000) : '–');
  return (
    <TouchableArea
      onPress={() => onPress(charger.id)}
      style={statisticsStyles.card}
      testID={getExtendedTestID(ids.item, name)}
    >
      <View style={styles.header}>
        <View style={styles.title}>
          <Text type="BodyLAccent" numberOfLines={1} ellipsizeMode="middle" testID={ids.chargerName}>
            {name}
          </Text>
          {charger.charger_roles.map(role => (
            <View key={role} style={styles.role}>
              <Text
                type="BodySAccent"
                color={Colors.content.primaryInverted}
                intlId={roleIntlIds[role]}
                testID={ids.chargerType}
              >
                {snakeCaseToWords(role)}
              </Text>
            </View>
          ))}
        </View>
        <Icon name="chevron-right" size={16} color={Colors.content.secondary} />
      </View>
      {!!charger.last_activity_timestamp && <LastActionLabel lastActionTimestamp={charger.last_activity_timestamp} />}
      <LabeledValueView
        labelIntlId={intlIds.completedTasksLabel}
        value={charger.total_completed_tasks}
        valueType="HeadingL"
        testID={ids.completed}
      />
      <LabeledValueRow>
        <LabeledValueView
          labelIntlId={intlIds.avgPerHourLabel}
          value={charger.average_task_per_hour}
          testID={ids.averageHour}
        />
        <LabeledValueView
          labelIntlId={intlIds.chargerHoursWorked}
          value={charger.hours_worked}
          color={Colors.content.actionSecondary}
          testID={ids.workedHours}
        />
      </LabeledValueRow>
      <Separator noPadding />
      <LabeledValueRow>
        <LabeledValueView
          labelIntlId={intlIds.chargerFirstTaskLabel}
          value={formatMoment(charger.first_task_resolved_at)}
          valueType="BodyMRegular"
          testID={ids.firstTask}
        />
        <LabeledValueView
          labelIntlId={intlIds.chargerLastTaskLabel}
          value={formatMoment(charger.last_task_resolved_at)}
          valueType="BodyMRegular"
          testID={ids.lastTask}
        />
      </LabeledValueRow>
    </TouchableArea>
  );
});

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: 8},
  title: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8},
  role: {paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: Colors.bg.positivePrimary},
});
