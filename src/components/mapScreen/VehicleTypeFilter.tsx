import {useIntl} from 'react-intl';

import {VehicleType} from '../../gen/didodoVazaz/enums/VehicleType';
import {Icon} from '../../uikit';
import {FilterChips} from '../rows/FilterChips';

const types = [
  {id: VehicleType.SCOOTER, intlId: $tk.global.vehicleType.scooter, iconName: 'scooter'},
  {id: VehicleType.EBIKE, intlId: $tk.global.vehicleType.ebike, iconName: 'bike'},
] as const;

interface VehicleTypeFilterProps {
  /** If this is empty or missing, all types are selected. */
  selected?: readonly VehicleType[];
  onChange: (selected: VehicleType[]) => void;
}

export function VehicleTypeFilter({selected = [], onChange}: VehicleTypeFilterProps) {
  const {formatMessage} = useIntl();
  const shown = selected.length ? selected : types.map(({id}) => id);
  return (
    <FilterChips<VehicleType>
      scrollable
      items={types.map(({id, intlId, iconName}) => ({
        id,
        name: formatMessage({id: intlId}),
        selected: shown.includes(id),
        icon: ({color}) => <Icon name={iconName} size={22} color={color} />,
      }))}
      onChange={(id, isSelected) => onChange(isSelected ? [...shown, id] : shown.filter(type => type !== id))}
    />
  );
}
