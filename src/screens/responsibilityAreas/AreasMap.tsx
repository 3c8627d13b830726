import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {useSelector, useStore} from 'react-redux';

import {CityAreas} from '../../components/map/areas/CityAreas';
import {MapView} from '../../components/map/MapView';
import {useMapViewContext} from '../../components/map/MapViewContext';
import {RentalCityAreaType} from '../../gen/didodoVazaz/enums/RentalCityAreaType';
import {selectCityAreaIconPosition} from '../../rdx/cityArea/selectors';
import {selectAreasCentroid} from '../../rdx/responsibilityAreas/selectors';
import type {RootState} from '../../rdx/rootState';

const areaTypes = [RentalCityAreaType.CHARGER_RESPONSIBILITY];
const ALL_AREAS_ZOOM = 10;
const AREA_ZOOM = 12;

interface AreasMapProps {
  /** Null to show all areas. */
  selectedAreaId: number | null;
  onCityAreaPress: (areaId: number) => void;
}

/**
 * Moves the camera to the selected area. Must be a child of the map: children are rendered once the map has loaded, and
 * the camera can't be moved earlier.
 */
function AreasMapCamera({selectedAreaId}: Pick<AreasMapProps, 'selectedAreaId'>) {
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const centroid = useSelector(selectAreasCentroid);
  const {moveToPositionWithZoom} = useMapViewContext();
  useEffect(() => {
    if (isFocused && centroid && selectedAreaId === null) moveToPositionWithZoom(centroid, ALL_AREAS_ZOOM);
  }, [isFocused, centroid, selectedAreaId, moveToPositionWithZoom]);
  useEffect(() => {
    if (selectedAreaId === null) return;
    const position = selectCityAreaIconPosition(store.getState(), selectedAreaId);
    if (position) moveToPositionWithZoom(position, AREA_ZOOM);
  }, [selectedAreaId, store, moveToPositionWithZoom]);
  return null;
}

export const AreasMap = ({selectedAreaId, onCityAreaPress}: AreasMapProps) => (
  <MapView showCurrentPosition={false} showChargerLocations={false}>
    <CityAreas displayTypes={areaTypes} onPress={onCityAreaPress} showIndexIcons />
    <AreasMapCamera selectedAreaId={selectedAreaId} />
  </MapView>
);
