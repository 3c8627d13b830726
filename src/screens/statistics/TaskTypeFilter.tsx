import {useIntl} from 'react-intl';
import type {StyleProp, ViewStyle} from 'react-native';

import {FilterChips} from '../../components/rows/FilterChips';
import {VehicleTaskIcon} from '../../components/vehicle/VehicleTaskIcon';
import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';

const types = [
  VehicleTaskType.BATTERY_SWAP,
  VehicleTaskType.COLLECT,
  VehicleTaskType.DEPLOY,
  VehicleTaskType.PARK,
  VehicleTaskType.REBALANCE,
  VehicleTaskType.SAFETY_CHECK,
  VehicleTaskType.SEARCH,
  VehicleTaskType.LICENCE_PLATE_REPLACEMENT,
];

interface TaskTypeFilterProps {
  selected: readonly VehicleTaskType[];
  onChange: (value: VehicleTaskType, selected: boolean) => void;
  contentStyle?: StyleProp<ViewStyle>;
}

export function TaskTypeFilter({selected, onChange, contentStyle}: TaskTypeFilterProps) {
  const {formatMessage} = useIntl();
  return (
    <FilterChips<VehicleTaskType>
      scrollable
      items={types.map(id => ({
        id,
        name: formatMessage({id: $tk.global.vehicleTaskType[id]}),
        selected: selected.includes(id),
        icon: ({color}) => <VehicleTaskIcon taskType={id} size={16} color={color} />,
      }))}
      onChange={onChange}
      contentStyle={contentStyle}
      testID={$tid.components.StatisticsFilters.taskType}
    />
  );
}
