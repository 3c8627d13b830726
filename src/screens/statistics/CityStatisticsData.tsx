import {differenceInHours} from 'date-fns/differenceInHours';
import {memo} from 'react';
import {useIntl} from 'react-intl';
import {View} from 'react-native';

import {HintModal} from '../../components/modals/HintModal';
import {Separator} from '../../components/screen/Separator';
import type {CityStatistics} from '../../gen/didodoVazaz/records/CityStatistics';
import {Colors, Text} from '../../uikit';
import {Card} from './Card';
import {CityStatisticsChargerItem} from './CityStatisticsChargerItem';
import {CityStatisticsTaskCard} from './CityStatisticsTaskCard';
import {Figure, FigureRow} from './Figure';
import {statisticsStyles} from './statisticsStyles';
import {typedEntries} from './typedEntries';

interface CityStatisticsDataProps {
  startTime: number;
  endTime: number;
  cityStatistics: CityStatistics;
  onChargerPress: (chargerId: number) => void;
}

const texts = $tk.views.StatisticsScreen;

function AveragePerHour({value}: {value: number}) {
  const {formatMessage} = useIntl();
  return (
    <View>
      <HintModal
        title={formatMessage({id: texts.tasksPerHourTitle})}
        text={formatMessage({id: texts.tasksPerHourMessage})}
      >
        <Text type="BodySRegular" color={Colors.content.secondary} intlId={texts.avgPerHourLabel} />
      </HintModal>
      <Text type="HeadingL" testID={$tid.components.CityStatisticsSummary.avgPerHour}>
        {value}
      </Text>
    </View>
  );
}

export const CityStatisticsData = memo(function CityStatisticsData({
  startTime,
  endTime,
  cityStatistics: {summary, per_task, chargers_performance},
  onChargerPress,
}: CityStatisticsDataProps) {
  const ids = $tid.components.CityStatisticsSummary;
  return (
    <>
      <Text
        type="HeadingS"
        intlId={texts.teamStatsTitle}
        style={statisticsStyles.title}
        testID={$tid.components.CityStatisticsTaskCard.title}
      />
      <Card radius={8} testID={ids.view}>
        <Text type="HeadingXS" intlId={texts.summaryTasksTitle} />
        <Figure
          labelIntlId={texts.completedTasksLabel}
          value={summary.total_completed_tasks}
          valueType="HeadingL"
          testID={ids.completed}
        />
        {differenceInHours(endTime, startTime) >= 1 && <AveragePerHour value={summary.average_task_per_hour} />}
        {(summary.total_failed_tasks > 0 || summary.total_in_progress_tasks > 0) && (
          <>
            <Separator noPadding />
            <FigureRow>
              <Figure labelIntlId={texts.inProgress} value={summary.total_in_progress_tasks} testID={ids.inProgress} />
              <Figure labelIntlId={texts.failed} value={summary.total_failed_tasks} testID={ids.failed} />
            </FigureRow>
          </>
        )}
      </Card>
      {typedEntries(per_task).map(([type, task]) => (
        <CityStatisticsTaskCard key={type} type={type} task={task} />
      ))}
      {chargers_performance.length > 0 && (
        <Text
          type="HeadingS"
          intlId={texts.chargersStatsTitle}
          style={statisticsStyles.title}
          testID={$tid.components.CityStatisticsChargerPerformance.title}
        />
      )}
      {chargers_performance.map(charger => (
        <CityStatisticsChargerItem key={charger.id} charger={charger} onPress={onChargerPress} />
      ))}
    </>
  );
});
