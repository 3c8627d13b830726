import {differenceInHours} from 'date-fns/differenceInHours';
import {memo} from 'react';
import {useIntl} from 'react-intl';
import {View} from 'react-native';

import {HintModal} from '../../components/modals/HintModal';
import {Separator} from '../../components/screen/Separator';
import type {CityStatistics} from '../../gen/didodoVazaz/records/CityStatistics';
import {Colors, Text} from '../../uikit';
import {CityStatisticsChargerItem} from './CityStatisticsChargerItem';
import {CityStatisticsTaskCard} from './CityStatisticsTaskCard';
import {getTypedEntries} from './getTypedEntries';
import {LabeledValueRow, LabeledValueView} from './LabeledValueView';
import {StatisticsCard} from './StatisticsCard';
import {statisticsStyles} from './statisticsStyles';

interface CityStatisticsDataProps {
  startTime: number;
  endTime: number;
  cityStatistics: CityStatistics;
  onChargerPress: (chargerId: number) => void;
}

const intlIds = $tk.views.StatisticsScreen;

function AveragePerHourWithHint({value}: {value: number}) {
  const {formatMessage} = useIntl();
  return (
    <View>
      <HintModal
        title={formatMessage({id: intlIds.tasksPerHourTitle})}
        text={formatMessage({id: intlIds.tasksPerHourMessage})}
      >
        <Text type="BodySRegular" color={Colors.content.secondary} intlId={intlIds.avgPerHourLabel} />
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
        intlId={intlIds.teamStatsTitle}
        style={statisticsStyles.title}
        testID={$tid.components.CityStatisticsTaskCard.title}
      />
      <StatisticsCard radius={8} testID={ids.view}>
        <Text type="HeadingXS" intlId={intlIds.summaryTasksTitle} />
        <LabeledValueView
          labelIntlId={intlIds.completedTasksLabel}
          value={summary.total_completed_tasks}
          valueType="HeadingL"
          testID={ids.completed}
        />
        {differenceInHours(endTime, startTime) >= 1 && <AveragePerHourWithHint value={summary.average_task_per_hour} />}
        {(summary.total_failed_tasks > 0 || summary.total_in_progress_tasks > 0) && (
          <>
            <Separator noPadding />
            <LabeledValueRow>
              <LabeledValueView
                labelIntlId={intlIds.inProgress}
                value={summary.total_in_progress_tasks}
                testID={ids.inProgress}
              />
              <LabeledValueView labelIntlId={intlIds.failed} value={summary.total_failed_tasks} testID={ids.failed} />
            </LabeledValueRow>
          </>
        )}
      </StatisticsCard>
      {getTypedEntries(per_task).map(([type, task]) => (
        <CityStatisticsTaskCard key={type} type={type} task={task} />
      ))}
      {chargers_performance.length > 0 && (
        <Text
          type="HeadingS"
          intlId={intlIds.chargersStatsTitle}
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
