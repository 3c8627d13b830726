import {useNavigation} from '@react-navigation/native';
import {memo, useCallback} from 'react';
import {useStore} from 'react-redux';

import type {MechanicCityStatistics} from '../../gen/didodoVazaz/records/MechanicStatistics';
import type {RootState} from '../../rdx/rootState';
import {selectMechanicStatisticsGeneralState} from '../../rdx/statistics/mechanic/selectors';
import {Text} from '../../uikit';
import {ActiveBacklogSummary} from './ActiveBacklogSummary';
import {LabeledCountText} from './LabeledCountText';
import {MechanicStatisticsItem} from './MechanicStatisticsItem';
import {StatisticsCard} from './StatisticsCard';
import {statisticsStyles} from './statisticsStyles';
import {SummaryTiles} from './SummaryTiles';

const intlIds = $tk.views.RepairStatisticsScreen;

interface RepairStatisticsDataProps {
  startTime: number;
  endTime: number;
  cityStatistics: MechanicCityStatistics;
}

export const RepairStatisticsData = memo(function RepairStatisticsData({
  startTime,
  endTime,
  cityStatistics: {summary, mechanic_performance_list: mechanics},
}: RepairStatisticsDataProps) {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const openMechanic = useCallback(
    (mechanicId: number, mechanicName: string) => {
      // Pass on the stored period. Its start time is null if the period moves on to the next day at midnight.
      const period = selectMechanicStatisticsGeneralState(store.getState());
      navigation.navigate('MechanicStatisticsScreen', {
        initialTimeRange: [period.startTime, period.endTime],
        mechanicId,
        mechanicName,
      });
    },
    [navigation, store],
  );
  return (
    <>
      <Text type="HeadingS" intlId={$tk.views.StatisticsScreen.teamStatsTitle} style={statisticsStyles.title} />
      <ActiveBacklogSummary endTime={endTime} />
      <StatisticsCard radius={8}>
        <Text type="HeadingXS" intlId={$tk.views.StatisticsScreen.summaryTitle} />
        <LabeledCountText
          count={summary.vehicles_repaired}
          labelIntlId={intlIds.vehiclesRepaired}
          labelIntlValues={{amount: summary.vehicles_repaired}}
        />
        <LabeledCountText
          count={summary.vehicles_repaired_fail_sessions}
          labelIntlId={intlIds.vehiclesRepairedFailSessions}
        />
        <LabeledCountText
          count={summary.vehicles_repaired_success_sessions}
          labelIntlId={intlIds.vehiclesRepairedSuccessSessions}
        />
        <LabeledCountText
          count={summary.vehicles_with_missing_spare_parts}
          labelIntlId={intlIds.vehiclesWithMissingSpareParts}
          labelIntlValues={{amount: summary.vehicles_with_missing_spare_parts}}
        />
      </StatisticsCard>
      <SummaryTiles summary={summary} params={{startTime, endTime}} />
      <Text type="HeadingS" intlId={intlIds.mechanicStatsTitle} style={statisticsStyles.title} />
      {mechanics.map(mechanic => (
        <MechanicStatisticsItem
          key={mechanic.id}
          mechanicId={mechanic.id}
          mechanicStatisticsData={mechanic}
          onPress={openMechanic}
        />
      ))}
    </>
  );
});
