import {useNavigation} from '@react-navigation/native';
import {useCallback} from 'react';
import {View} from 'react-native';
import {useDispatch} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import type {ChargerStatistics} from '../../gen/didodoVazaz/records/ChargerStatistics';
import {setChargerStatisticsTimeRange} from '../../rdx/statistics/charger/actions';
import type {StatisticsFilters} from '../../rdx/statistics/charger/filters';
import {getTodayPeriod, type StatisticsPeriod} from '../../rdx/statistics/period';
import {useMount} from '../../utils/hooks/useMount';
import {ChargerStatisticsData} from './ChargerStatisticsData';
import {ChargerStatisticsSessionHistory} from './ChargerStatisticsSessionHistory';
import {PeriodAndFiltersCard} from './PeriodAndFiltersCard';
import {StatisticsLoadingOverlay} from './StatisticsLoadingOverlay';
import {statisticsStyles} from './statisticsStyles';
import type {FilterChangeHandler} from './useFiltersState';

interface ChargerStatisticsScreenContentProps {
  /** Defaults to today. */
  initialTimeRange?: StatisticsPeriod;
  filters: StatisticsFilters;
  onFiltersChange: FilterChangeHandler;
  onFiltersReset: () => void;
  chargerStatistics: ChargerStatistics | null;
  isLoading: boolean;
  error: Error | null;
  dismissError: () => void;
}

export function ChargerStatisticsScreenContent({
  initialTimeRange,
  filters,
  onFiltersChange,
  onFiltersReset,
  chargerStatistics,
  isLoading,
  error,
  dismissError,
}: ChargerStatisticsScreenContentProps) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  useMount(() => {
    dispatch(setChargerStatisticsTimeRange(initialTimeRange ?? getTodayPeriod()));
  });
  const openTask = useCallback(
    (taskId: number) => navigation.navigate('SessionItemDetailScreen', {taskId}),
    [navigation],
  );
  return (
    <View style={statisticsStyles.page}>
      <DismissibleErrorDialog error={error} onDismiss={dismissError} />
      {isLoading && <StatisticsLoadingOverlay />}
      <ChargerStatisticsSessionHistory
        sessionHistory={chargerStatistics?.session_history}
        onSessionItemPress={openTask}
      >
        <PeriodAndFiltersCard filters={filters} onFiltersChange={onFiltersChange} onFiltersReset={onFiltersReset} />
        {chargerStatistics && <ChargerStatisticsData chargerStatistics={chargerStatistics} />}
      </ChargerStatisticsSessionHistory>
    </View>
  );
}
