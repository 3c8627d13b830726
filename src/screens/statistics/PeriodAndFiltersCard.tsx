import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {Separator} from '../../components/screen/Separator';
import {setChargerStatisticsEndTime, setChargerStatisticsTimeRange} from '../../rdx/statistics/charger/actions';
import type {StatisticsFilters} from '../../rdx/statistics/charger/filters';
import {selectEndTime, selectStartTime} from '../../rdx/statistics/charger/selectors';
import {FilterSection} from './FilterSection';
import {PeriodSection} from './PeriodSection';
import {StatisticsCard} from './StatisticsCard';
import type {FilterChangeHandler} from './useFiltersState';

interface PeriodAndFiltersCardProps {
  filters: StatisticsFilters;
  onFiltersChange: FilterChangeHandler;
  onFiltersReset: () => void;
  withWorkerType?: boolean;
}

/**
 * Shows the period and the filters. All task statistics screens share the same period, but each has its own filters.
 */
export function PeriodAndFiltersCard({
  filters,
  onFiltersChange,
  onFiltersReset,
  withWorkerType,
}: PeriodAndFiltersCardProps) {
  const dispatch = useDispatch();
  const startTime = useSelector(selectStartTime);
  const endTime = useSelector(selectEndTime);
  return (
    <View style={styles.heading}>
      <StatisticsCard radius={8}>
        <PeriodSection
          startTime={startTime}
          endTime={endTime}
          onRefreshPress={() => dispatch(setChargerStatisticsEndTime(Date.now()))}
          onChangeInterval={interval => dispatch(setChargerStatisticsTimeRange(interval))}
        />
        <Separator noPadding />
        <FilterSection
          filters={filters}
          onChange={onFiltersChange}
          onReset={onFiltersReset}
          withWorkerType={withWorkerType}
        />
      </StatisticsCard>
    </View>
  );
}

const styles = StyleSheet.create({heading: {marginTop: 12}});
