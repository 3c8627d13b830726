import {useEffect} from 'react';
import {useStore} from 'react-redux';

import {CityAreas} from '../../components/map/areas/CityAreas';
import {MapView} from '../../components/map/MapView';
import {useMapViewContext} from '../../components/map/MapViewContext';
import type {RentalCityAreaType} from '../../gen/didodoVazaz/enums/RentalCityAreaType';
import {selectCityAreaIconPosition, selectCityAreasCentroid} from '../../rdx/cityArea/selectors';
import type {RootState} from '../../rdx/rootState';

const AREA_ZOOM = 12;
const CITY_ZOOM = 10;

interface CityAreasMapProps {
  cityAreasTypes: readonly RentalCityAreaType[];
  /** Null if the whole city is selected. */
  selectedAreaId: number | null;
  onCityAreaPress: (areaId: number) => void;
}

/**
 * Moves the camera to the selected area. Must be a child of the map: children are rendered once the map has loaded, and
 * the camera can't be moved earlier.
 */
function SelectedAreaCamera({cityAreasTypes, selectedAreaId}: Omit<CityAreasMapProps, 'onCityAreaPress'>) {
  const store = useStore<RootState>();
  const {moveToPositionWithZoom} = useMapViewContext();
  useEffect(() => {
    const state = store.getState();
    const isWholeCity = selectedAreaId === null;
    const target = isWholeCity
      ? selectCityAreasCentroid(state, {types: cityAreasTypes})
      : selectCityAreaIconPosition(state, selectedAreaId);
    if (target) moveToPositionWithZoom(target, isWholeCity ? CITY_ZOOM : AREA_ZOOM);
  }, [selectedAreaId, cityAreasTypes, store, moveToPositionWithZoom]);
  return null;
}

export const CityAreasMap = ({cityAreasTypes, selectedAreaId, onCityAreaPress}: CityAreasMapProps) => (
  <MapView showCurrentPosition={false} showChargerLocations={false}>
    <CityAreas displayTypes={cityAreasTypes} onPress={onCityAreaPress} showIndexIcons />
    <SelectedAreaCamera cityAreasTypes={cityAreasTypes} selectedAreaId={selectedAreaId} />
  </MapView>
);
