import {useDispatch, useSelector} from 'react-redux';

import {toggleMapSettingsPanelAction} from '../../rdx/map/actions';
import {selectMapSettingsPanelVisibility} from '../../rdx/map/selectors';
import type {MapBottomSheetContentItem} from './MapBottomSheetContentItem';
import {MapSettings} from './MapSettings';

export function useCityAreasFilters(): MapBottomSheetContentItem {
  const dispatch = useDispatch();
  const isVisible = useSelector(selectMapSettingsPanelVisibility);
  return {
    visible: isVisible,
    renderContent: () => <MapSettings />,
    onClosePress: () => dispatch(toggleMapSettingsPanelAction(false)),
  };
}
