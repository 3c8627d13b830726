import {useIntl} from 'react-intl';
import {useDispatch, useSelector} from 'react-redux';

import {MapControlButton} from '../../../components/mapScreen/MapControlButton';
import {changeScootersListVisibilityAction} from '../../../rdx/collection/actions';
import {toggleFiltersPanelAction} from '../../../rdx/collection/filters/actions';
import {selectIsFiltersPanelOpen, selectNumberOfActiveFilters} from '../../../rdx/collection/filters/selectors';
import {toggleMapSettingsPanelAction} from '../../../rdx/map/actions';
import {removeSelectedVehicleAction} from '../../../rdx/vehicle/actions';

export function FilterButton() {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const isOpen = useSelector(selectIsFiltersPanelOpen);
  const numberOfFilters = useSelector(selectNumberOfActiveFilters);
  const togglePanel = () => {
    if (!isOpen) {
      dispatch(removeSelectedVehicleAction());
      dispatch(changeScootersListVisibilityAction(false));
      dispatch(toggleMapSettingsPanelAction(false));
    }
    dispatch(toggleFiltersPanelAction(!isOpen));
  };
  return (
    <MapControlButton
      iconName="filter"
      accessibilityLabel={formatMessage({id: $tk.views.Filters.title})}
      labelText={numberOfFilters || undefined}
      onPress={togglePanel}
    />
  );
}
