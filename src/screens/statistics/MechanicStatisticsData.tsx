import {memo} from 'react';

import type {MechanicPersonalStatistics} from '../../gen/didodoVazaz/records/MechanicStatistics';
import {Text} from '../../uikit';
import {LabeledCountText} from './LabeledCountText';
import {StatisticsCard} from './StatisticsCard';
import {statisticsStyles} from './statisticsStyles';
import {SummaryTiles} from './SummaryTiles';

interface MechanicStatisticsDataProps {
  mechanicStatistics: MechanicPersonalStatistics;
  startTime: number;
  endTime: number;
}

export const MechanicStatisticsData = memo(function MechanicStatisticsData({
  mechanicStatistics: {mechanic, summary},
  startTime,
  endTime,
}: MechanicStatisticsDataProps) {
  const intlIds = $tk.views.MechanicStatisticsScreen;
  return (
    <>
      <Text type="HeadingS" intlId={intlIds.mechanicStatsTitle} style={statisticsStyles.title} />
      <StatisticsCard radius={8}>
        <Text type="HeadingXS" intlId={$tk.views.StatisticsScreen.summaryTitle} />
        <LabeledCountText
          count={summary.vehicles_repaired}
          labelIntlId={$tk.views.RepairStatisticsScreen.vehiclesRepaired}
          labelIntlValues={{amount: summary.vehicles_repaired}}
        />
      </StatisticsCard>
      <SummaryTiles summary={summary} params={{startTime, endTime, mechanicId: mechanic.id}} />
      <Text type="HeadingS" intlId={intlIds.sessionHistoryTitle} style={statisticsStyles.title} />
    </>
  );
});
