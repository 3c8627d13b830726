import {useIntl} from 'react-intl';
import {useDispatch, useSelector} from 'react-redux';

import {selectCityAreasVisibility, selectNumberOfActiveCityAreasFilters} from '../../rdx/cityArea/selectors';
import {changeScootersListVisibilityAction} from '../../rdx/collection/actions';
import {toggleFiltersPanelAction} from '../../rdx/collection/filters/actions';
import {toggleMapSettingsPanelAction} from '../../rdx/map/actions';
import {removeSelectedVehicleAction} from '../../rdx/vehicle/actions';
import {MapControlButton} from './MapControlButton';

interface MapSettingsButtonProps {
  /** Called before the settings open or close. */
  onPress?: () => void;
}

export function MapSettingsButton({onPress}: MapSettingsButtonProps) {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const hasCityAreas = useSelector(selectCityAreasVisibility);
  const numberOfFilters = useSelector(selectNumberOfActiveCityAreasFilters);
  const toggleSettings = () => {
    onPress?.();
    dispatch(toggleMapSettingsPanelAction());
    dispatch(removeSelectedVehicleAction());
    dispatch(changeScootersListVisibilityAction(false));
    dispatch(toggleFiltersPanelAction(false));
  };
  return (
    <MapControlButton
      iconName={hasCityAreas ? 'earth-filled' : 'earth'}
      accessibilityLabel={formatMessage({id: $tk.views.MapSettings.title})}
      labelText={numberOfFilters || undefined}
      onPress={toggleSettings}
    />
  );
}
