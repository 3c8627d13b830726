import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import {ButtonText} from '../../components/buttons/ButtonText';
import {Expandable} from '../../components/rows/Expandable';
import {Tag} from '../../components/rows/Tag';
import {countActiveStatisticsFilters, type StatisticsFilters} from '../../rdx/statistics/charger/filters';
import {Text} from '../../uikit';
import {STATISTICS_CARD_PADDING} from './statisticsStyles';
import {TaskTypeFilter} from './TaskTypeFilter';
import type {FilterChangeHandler} from './useFiltersState';
import {VehicleModelFilter} from './VehicleModelFilter';
import {WorkerTypeFilter} from './WorkerTypeFilter';

function FilterSectionHeader({appliedFiltersCount}: {appliedFiltersCount: number}) {
  const {formatMessage} = useIntl();
  return (
    <View style={styles.header} testID={$tid.components.StatisticsFilters.view}>
      <Text type="HeadingXS" intlId={$tk.global.filters} />
      {appliedFiltersCount > 0 && (
        <Tag label={formatMessage({id: $tk.global.appliedNumber}, {value: appliedFiltersCount})} />
      )}
    </View>
  );
}

interface FilterSectionProps {
  filters: StatisticsFilters;
  onChange: FilterChangeHandler;
  onReset: () => void;
  withWorkerType?: boolean;
}

/** Must be inside a `StatisticsCard`, because the chips scroll sideways to its edges. */
export const FilterSection = ({filters, onChange, onReset, withWorkerType}: FilterSectionProps) => (
  <View style={styles.section}>
    <Expandable
      isExpandedByDefault
      style={styles.title}
      barStyle={styles.bar}
      titleComponent={<FilterSectionHeader appliedFiltersCount={countActiveStatisticsFilters(filters)} />}
      titleAction={
        countActiveStatisticsFilters(filters) > 0 && (
          <ButtonText
            variant="primary"
            intlId={$tk.actions.reset}
            onPress={onReset}
            style={styles.reset}
            testID={$tid.components.StatisticsFilters.resetButton}
          />
        )
      }
    >
      <View style={styles.chips}>
        <TaskTypeFilter
          selected={filters.task_types}
          onChange={(value, selected) => onChange('task_types', value, selected)}
          contentStyle={styles.chipRow}
        />
        <VehicleModelFilter
          selected={filters.vehicle_models}
          onChange={(value, selected) => onChange('vehicle_models', value, selected)}
          contentStyle={styles.chipRow}
        />
        {withWorkerType && (
          <WorkerTypeFilter
            selected={filters.worker_type ?? []}
            onChange={(value, selected) => onChange('worker_type', value, selected)}
            contentStyle={styles.chipRow}
          />
        )}
      </View>
    </Expandable>
  </View>
);

const styles = StyleSheet.create({
  section: {marginHorizontal: -STATISTICS_CARD_PADDING},
  bar: {paddingHorizontal: STATISTICS_CARD_PADDING},
  title: {minHeight: 40},
  header: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8},
  reset: {minHeight: 40},
  chips: {gap: 8, paddingTop: 8},
  chipRow: {paddingHorizontal: STATISTICS_CARD_PADDING},
});
