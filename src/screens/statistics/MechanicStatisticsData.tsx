import {memo} from 'react';

import type {MechanicPersonalStatistics} from '../../gen/didodoVazaz/records/MechanicStatistics';
import {Text} from '../../uikit';
import {Card} from './Card';
import {CountLine} from './CountLine';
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
  const texts = $tk.views.MechanicStatisticsScreen;
  return (
    <>
      <Text type="HeadingS" intlId={texts.mechanicStatsTitle} style={statisticsStyles.title} />
      <Card radius={8}>
        <Text type="HeadingXS" intlId={$tk.views.StatisticsScreen.summaryTitle} />
        <CountLine
          count={summary.vehicles_repaired}
          labelIntlId={$tk.views.RepairStatisticsScreen.vehiclesRepaired}
          labelIntlValues={{amount: summary.vehicles_repaired}}
        />
      </Card>
      <SummaryTiles summary={summary} params={{startTime, endTime, mechanicId: mechanic.id}} />
      <Text type="HeadingS" intlId={texts.sessionHistoryTitle} style={statisticsStyles.title} />
    </>
  );
});
