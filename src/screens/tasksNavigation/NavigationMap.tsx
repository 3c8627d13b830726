import {useSelector} from 'react-redux';

import {CityAreas} from '../../components/map/areas/CityAreas';
import {BaseMap} from '../../components/mapScreen/BaseMap';
import {SelectedVehicleRecentTrack} from '../../components/mapScreen/SelectedVehicleRecentTrack';
import {selectCityAreasVisibility} from '../../rdx/cityArea/selectors';
import {NavigationVehicles} from './NavigationVehicles';

export function NavigationMap() {
  const hasCityAreas = useSelector(selectCityAreasVisibility);
  return (
    <BaseMap>
      {hasCityAreas && <CityAreas />}
      <NavigationVehicles />
      <SelectedVehicleRecentTrack />
    </BaseMap>
  );
}
