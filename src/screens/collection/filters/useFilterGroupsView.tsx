import {useDispatch, useSelector} from 'react-redux';

import type {MapBottomSheetContentItem} from '../../../components/mapScreen/MapBottomSheetContentItem';
import {toggleFiltersPanelAction} from '../../../rdx/collection/filters/actions';
import {selectIsFiltersPanelOpen} from '../../../rdx/collection/filters/selectors';
import {FilterGroupsView} from './FilterGroupsView';

export function useFilterGroupsView(): MapBottomSheetContentItem {
  const dispatch = useDispatch();
  const isOpen = useSelector(selectIsFiltersPanelOpen);
  return {
    visible: isOpen,
    renderContent: ({isBottomSheetScrollable}) => (
      <FilterGroupsView isBottomSheetScrollable={isBottomSheetScrollable} />
    ),
    onClosePress: () => dispatch(toggleFiltersPanelAction(false)),
  };
}
