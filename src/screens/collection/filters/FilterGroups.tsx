import {useCallback} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {changeFiltersValueAction} from '../../../rdx/collection/filters/actions';
import {selectFilters} from '../../../rdx/collection/filters/selectors';
import {type ChangeFilterHandler, FilterGroup} from './FilterGroup';

const rootFilterPath: string[] = [];

export function FilterGroups() {
  const dispatch = useDispatch();
  const filters = useSelector(selectFilters);
  const change = useCallback<ChangeFilterHandler>(
    (path, value) => dispatch(changeFiltersValueAction({path, value})),
    [dispatch],
  );
  return filters.map(item => <FilterGroup key={item.id} item={item} path={rootFilterPath} onChange={change} />);
}
