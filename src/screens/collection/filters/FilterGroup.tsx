import {useSelector} from 'react-redux';

import {ChargerVehicleFilterGroupType} from '../../../gen/didodoVazaz/enums/ChargerVehicleFilterGroupType';
import {FilterCriteriaValueType} from '../../../gen/didodoVazaz/enums/FilterCriteriaValueType';
import type {ChargerVehicleFilter} from '../../../gen/didodoVazaz/records/ChargerVehicleFilter';
import {selectFilterState} from '../../../rdx/collection/filters/selectors';
import type {RootState} from '../../../rdx/rootState';
import {FlatListFilter} from './FlatListFilter';
import {NestedListFilter} from './NestedListFilter';
import {TaskPriorityFilter} from './TaskPriorityFilter';
import {VehicleModelFilter} from './VehicleModelFilter';

export type ChangeFilterHandler = (path: string[], value: boolean) => void;

/** Child of a filter group, including whether the worker has selected it. */
export interface SelectableFilter extends ChargerVehicleFilter {
  selected: boolean;
}

/** Props shared by all components that render a filter group. */
export interface FilterListProps {
  title?: string;
  items: SelectableFilter[];
  onChange: (id: string, value: boolean) => void;
}

interface FilterGroupProps {
  item: ChargerVehicleFilter;
  /** IDs of the parent filters, starting at the root. */
  path: string[];
  onChange: ChangeFilterHandler;
}

/** Renders a filter's children. The filter's ID and the children's types determine which component is used. */
export function FilterGroup({item, path, onChange}: FilterGroupProps) {
  const ownPath = [...path, item.id];
  const chosen = useSelector((state: RootState) => selectFilterState(state, ownPath)?.items);
  if (!item.items?.length) return null;

  const props: FilterListProps = {
    title: item.name,
    items: item.items.map(child => ({...child, selected: chosen?.[child.id]?.value === true})),
    onChange: (id, value) => onChange([...ownPath, id], value),
  };
  const renderNesting = (child: ChargerVehicleFilter) => (
    <FilterGroup key={child.id} item={child} path={ownPath} onChange={onChange} />
  );
  if (item.id === ChargerVehicleFilterGroupType.VEHICLE_TASK_PRIORITIES) return <TaskPriorityFilter {...props} />;
  if (item.id === ChargerVehicleFilterGroupType.VEHICLE_MODEL) return <VehicleModelFilter {...props} />;
  if (!item.items.some(({items}) => items)) return <FlatListFilter {...props} />;
  if (!item.items.some(({valueType}) => valueType === FilterCriteriaValueType.MULTIPLE)) {
    return <NestedListFilter {...props} renderNesting={renderNesting} />;
  }
  return item.items.map(renderNesting);
}
