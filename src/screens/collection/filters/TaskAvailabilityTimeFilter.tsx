import {type IntlShape, useIntl} from 'react-intl';
import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {FilterChips} from '../../../components/rows/FilterChips';
import {ChargerVehicleFilterGroupType} from '../../../gen/didodoVazaz/enums/ChargerVehicleFilterGroupType';
import {selectTaskAgeFilterOptions} from '../../../rdx/charger/selectors';
import {changeFiltersRangeAction} from '../../../rdx/collection/filters/actions';
import type {FilterStateRange} from '../../../rdx/collection/filters/filtersState';
import {selectFiltersExtraTaskAgeOptions, selectFilterState} from '../../../rdx/collection/filters/selectors';
import type {RootState} from '../../../rdx/rootState';

const intlIds = $tk.views.TaskAgeFilter;
const taskAgeFilterPath = [ChargerVehicleFilterGroupType.VEHICLE_TASK_AVAILABILITY_TIME];

type TaskAgeLimitKey = keyof FilterStateRange;

interface TaskAgeOption {
  id: string;
  range?: FilterStateRange;
  label: string;
}

function formatTaskAge({formatMessage}: IntlShape, seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  return [
    hours > 0 && formatMessage({id: intlIds.timeHoursShort}, {hours}),
    minutes > 0 && formatMessage({id: intlIds.timeMinutesShort}, {minutes}),
  ]
    .filter(Boolean)
    .join(' ');
}

function createTaskAgeOption(intl: IntlShape, kind: TaskAgeLimitKey, age: number): TaskAgeOption {
  const label = intl.formatMessage({id: intlIds[`${kind}_time`]}, {time: formatTaskAge(intl, age)});
  return {id: `${kind}:${age}`, range: {[kind]: age}, label};
}

export function TaskAvailabilityTimeFilter() {
  const intl = useIntl();
  const dispatch = useDispatch();
  const ages = useSelector(selectTaskAgeFilterOptions) ?? [];
  const linkedRanges = useSelector(selectFiltersExtraTaskAgeOptions);
  const range = useSelector((state: RootState) => selectFilterState(state, taskAgeFilterPath)?.range);
  // A task age from a link stays selected after a restart, so it still needs an option.
  const isOptionMissing = range && !ages.some(age => age === range.older_than);
  const extraRanges = linkedRanges ?? (isOptionMissing ? [range] : []);
  const options: TaskAgeOption[] = [
    {id: 'all', label: intl.formatMessage({id: intlIds.all})},
    ...extraRanges.flatMap(({newer_than: newer, older_than: older}) => {
      if (newer) return [createTaskAgeOption(intl, 'newer_than', newer)];
      return older ? [createTaskAgeOption(intl, 'older_than', older)] : [];
    }),
    ...ages.map(age => createTaskAgeOption(intl, 'older_than', age)),
  ];
  return (
    <FilterChips
      scrollable
      style={styles.list}
      items={options.map(option => ({
        id: option.id,
        name: option.label,
        selected: option.range?.newer_than === range?.newer_than && option.range?.older_than === range?.older_than,
      }))}
      onChange={id =>
        dispatch(
          changeFiltersRangeAction({path: taskAgeFilterPath, range: options.find(option => option.id === id)?.range}),
        )
      }
      contentStyle={styles.line}
      itemStyle={styles.chip}
    />
  );
}

const styles = StyleSheet.create({
  list: {flexShrink: 0},
  line: {paddingHorizontal: 24, paddingVertical: 12},
  chip: {minHeight: 32, height: 32},
});
