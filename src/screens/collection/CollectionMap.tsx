import {useSelector} from 'react-redux';

import {CityAreas} from '../../components/map/areas/CityAreas';
import {BaseMap} from '../../components/mapScreen/BaseMap';
import {SelectedVehicleRecentTrack} from '../../components/mapScreen/SelectedVehicleRecentTrack';
import {selectCityAreasVisibility} from '../../rdx/cityArea/selectors';
import {CollectionVehicles} from './CollectionVehicles';
import {LostVehicles} from './LostVehicles';

export function CollectionMap() {
  const hasCityAreas = useSelector(selectCityAreasVisibility);
  return (
    <BaseMap>
      {hasCityAreas && <CityAreas />}
      <CollectionVehicles />
      <SelectedVehicleRecentTrack />
      <LostVehicles />
    </BaseMap>
  );
}
