import {useDispatch, useSelector} from 'react-redux';

import {changeFiltersValueAction} from '../../../rdx/collection/filters/actions';
import {selectFilters} from '../../../rdx/collection/filters/selectors';
import {type ChangeFilterHandler, FilterGroup} from './FilterGroup';

export function FilterGroups() {
  const dispatch = useDispatch();
  const filters = useSelector(selectFilters);
  const change: ChangeFilterHandler = (path, value) => dispatch(changeFiltersValueAction({path, value}));
  return filters.map(item => <FilterGroup key={item.id} item={item} path={[]} onChange={change} />);
}
