import {getVehicleIconName} from '../../../rdx/vehicle/vehicleLabels';
import {Icon} from '../../../uikit';
import type {FilterListProps} from './FilterGroup';
import {FlatListFilter} from './FlatListFilter';

export const VehicleModelFilter = ({items, ...props}: FilterListProps) => (
  <FlatListFilter
    {...props}
    items={items.map(({id, name, selected}) => ({
      id,
      name,
      selected,
      icon: ({color}) => <Icon name={getVehicleIconName(id)} size={22} color={color} />,
    }))}
  />
);
