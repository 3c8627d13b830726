import {useIntl} from 'react-intl';
import type {StyleProp, ViewStyle} from 'react-native';

import {FilterChips} from '../../components/rows/FilterChips';
import {WorkerType} from '../../rdx/statistics/charger/filters';
import {Icon} from '../../uikit';

const types = [
  {id: WorkerType.THREE_PL, iconName: 'battery-replaceable'},
  {id: WorkerType.IN_HOUSE, iconName: 'home'},
] as const;

interface WorkerTypeFilterProps {
  selected: readonly WorkerType[];
  onChange: (value: WorkerType, selected: boolean) => void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

export function WorkerTypeFilter({selected, onChange, style, contentStyle}: WorkerTypeFilterProps) {
  const {formatMessage} = useIntl();
  return (
    <FilterChips<WorkerType>
      scrollable
      items={types.map(({id, iconName}) => ({
        id,
        name: formatMessage({id: $tk.global.workerType[id]}),
        selected: selected.includes(id),
        icon: ({color}) => <Icon name={iconName} size={16} color={color} />,
      }))}
      onChange={onChange}
      style={style}
      contentStyle={contentStyle}
      testID={$tid.components.StatisticsFilters.workerType}
    />
  );
}
