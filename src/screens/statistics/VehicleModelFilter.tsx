import {useIntl} from 'react-intl';
import type {StyleProp, ViewStyle} from 'react-native';
import {useSelector} from 'react-redux';

import {FilterChips} from '../../components/rows/FilterChips';
import {selectVehicleModels} from '../../rdx/statistics/charger/selectors';
import {getVehicleIconName, getVehicleModelTranslationKey} from '../../rdx/vehicle/vehicleLabels';
import {Icon} from '../../uikit';

interface VehicleModelFilterProps {
  selected: readonly string[];
  onChange: (value: string, selected: boolean) => void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

export function VehicleModelFilter({selected, onChange, style, contentStyle}: VehicleModelFilterProps) {
  const {formatMessage} = useIntl();
  const models = useSelector(selectVehicleModels);
  if (!models?.length) return null;
  return (
    <FilterChips<string>
      scrollable
      items={models.map(id => ({
        id,
        name: formatMessage({id: getVehicleModelTranslationKey(id)}),
        selected: selected.includes(id),
        icon: ({color}) => <Icon name={getVehicleIconName(id)} size={16} color={color} />,
      }))}
      onChange={onChange}
      style={style}
      contentStyle={contentStyle}
      testID={$tid.components.StatisticsFilters.vehicleModel}
    />
  );
}
