import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {type Dispatch, type SetStateAction, useCallback, useEffect} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {navigationService} from '../../app/navigation/navigationService';
import {MapView} from '../../components/map/MapView';
import {useMapViewContext} from '../../components/map/MapViewContext';
import {SpotMarker, spotMarkerClusterMaxZoomLevel} from '../../components/map/spots/SpotMarker';
import {ClusterMarker} from '../../components/map/vehicles/ClusterMarker';
import {MapControlsPosition} from '../../components/mapScreen/MapControlsPosition';
import {useZoomToPosition} from '../../components/mapScreen/useZoomToPosition';
import type {DeploymentSpot} from '../../gen/didodoVazaz/records/DeploymentSpot';
import type {PhotoCluster} from '../../gen/didodoVazaz/records/DeploySessionPhotos';
import type {LngLat} from '../../platform/map/map.types';
import {selectCityAreasFilters} from '../../rdx/cityArea/selectors';
import {clearCenterMapOnLocationAction} from '../../rdx/collection/actions';
import {selectMapCenterLocation} from '../../rdx/collection/selectors';
import {
  deploySessionGetClusteredPhotosPollingStart,
  deploySessionGetClusteredPhotosPollingStop,
} from '../../rdx/deploy/deploySession/actions';
import {selectDeploySessionClusteredPhotos} from '../../rdx/deploy/deploySession/selectors';
import {
  getDeploymentSpotPhotosAsyncAction,
  getDeploymentSpotsPollingStart,
  getDeploymentSpotsPollingStop,
  removeSelectedSpotAction,
  setSelectedSpotAction,
} from '../../rdx/deploy/spots/actions';
import {selectSelectedSpotId, selectSpots} from '../../rdx/deploy/spots/selectors';
import {toggleMapSettingsPanelAction} from '../../rdx/map/actions';
import {removeSelectedVehicleAction} from '../../rdx/vehicle/actions';
import {FeedbackType} from '../../uikit/helpers/haptics';
import {vibrate} from '../../uikit/helpers/vibrate';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {DeploySessionCityAreas} from './DeploySessionCityAreas';
import {DeploySessionVehicleMarkers} from './DeploySessionVehicleMarkers';
import {MapControls} from './MapControls';
import {createDeployPhotoScreenNavigationProps} from './photos/photoRoutes';
import {PhotosMarkers} from './photos/PhotosMarkers';
import {useSpotsOnMap} from './useSpotsOnMap';

/** Screens that open from a vehicle's card. The card stays open behind them. */
const screensOpenedFromCard = [
  'MediaViewerScreen',
  'ReportedIssuesScreen',
  'SafetyCheckScreen',
  'VehicleTaskDetailsScreen',
];

const ZOOM_AFTER_CLUSTER_PRESS = spotMarkerClusterMaxZoomLevel + 2;

function usePollSpotsWhileFocused() {
  const dispatch = useDispatch();
  const filters = useSelector(selectCityAreasFilters);
  useFocusEffect(
    useCallback(() => {
      dispatch(getDeploymentSpotsPollingStart({filters}));
      return () => void dispatch(getDeploymentSpotsPollingStop());
    }, [dispatch, filters]),
  );
}

function usePollPhotosWhileFocused() {
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(deploySessionGetClusteredPhotosPollingStart());
      return () => void dispatch(deploySessionGetClusteredPhotosPollingStop());
    }, [dispatch]),
  );
}

function useClosePanelsOnBlur() {
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(
      () => () => {
        const isOpenedFromCard = screensOpenedFromCard.includes(navigationService.getCurrentRoute());
        if (!isOpenedFromCard) dispatch(removeSelectedVehicleAction());
        dispatch(toggleMapSettingsPanelAction(false));
      },
      [dispatch],
    ),
  );
}

/** Moves the map whenever the store contains a requested location, then clears the request. */
function useMoveMapToRequestedLocation(zoomToObject: boolean) {
  const dispatch = useDispatch();
  const center = useSelector(selectMapCenterLocation);
  const {zoomLevel, moveToPositionWithZoom} = useMapViewContext();
  const zoomToPosition = useZoomToPosition();
  const latest = useLatestRef({zoomLevel, zoomToObject});
  useEffect(() => {
    if (!center) return;
    if (latest.current.zoomToObject) zoomToPosition(center);
    else moveToPositionWithZoom(center, latest.current.zoomLevel);
    dispatch(clearCenterMapOnLocationAction());
  }, [center, dispatch, latest, moveToPositionWithZoom, zoomToPosition]);
}

interface DeploymentSessionMapProps {
  /** If true, the map zooms in when it moves to a requested location. Otherwise, it keeps its zoom level. */
  zoomToObject?: boolean;
  /** True if the worker has locked a spot. They can't select another one until they unlock it. */
  isSpotLocked?: boolean;
  setIsSpotSearchVisible?: Dispatch<SetStateAction<boolean>>;
}

export function DeploymentSessionMap({
  zoomToObject = false,
  isSpotLocked = false,
  setIsSpotSearchVisible,
}: DeploymentSessionMapProps) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const {moveToPositionWithZoom} = useMapViewContext();
  const zoomToPosition = useZoomToPosition();
  const {zoomLevel, spots, clusterAreas, hasServerClusters} = useSpotsOnMap();
  const selectedSpotId = useSelector(selectSelectedSpotId);
  const photosClusters = useSelector(selectDeploySessionClusteredPhotos);
  const allSpots = useSelector(selectSpots);
  usePollSpotsWhileFocused();
  usePollPhotosWhileFocused();
  useMoveMapToRequestedLocation(zoomToObject);
  useClosePanelsOnBlur();

  const deselect = () => {
    dispatch(removeSelectedVehicleAction());
    if (!isSpotLocked) dispatch(removeSelectedSpotAction());
  };
  const closeAll = () => {
    deselect();
    dispatch(toggleMapSettingsPanelAction(false));
    setIsSpotSearchVisible?.(false);
  };
  const toggleSearch = () => {
    dispatch(removeSelectedSpotAction());
    dispatch(removeSelectedVehicleAction());
    dispatch(toggleMapSettingsPanelAction(false));
    setIsSpotSearchVisible?.(isVisible => !isVisible);
  };
  const selectSpot = useCallback(
    (spot: DeploymentSpot) => {
      const {id, lat, lng} = spot;
      dispatch(setSelectedSpotAction(spot));
      dispatch(removeSelectedVehicleAction());
      dispatch(toggleMapSettingsPanelAction(false));
      dispatch(getDeploymentSpotPhotosAsyncAction.request({spot_id: id}));
      if (lat != null && lng != null) zoomToPosition({lat, lng});
      setIsSpotSearchVisible?.(false);
    },
    [dispatch, setIsSpotSearchVisible, zoomToPosition],
  );
  const openPhotos = useCallback(
    ({photos}: PhotoCluster) =>
      navigation.navigate('DeployPhotoScreen', createDeployPhotoScreenNavigationProps({photos})),
    [navigation],
  );
  const openCluster = useCallback(
    ([lng, lat]: LngLat) => {
      vibrate(FeedbackType.Medium);
      moveToPositionWithZoom({lat, lng}, ZOOM_AFTER_CLUSTER_PRESS);
    },
    [moveToPositionWithZoom],
  );

  return (
    <>
      <MapView onPress={closeAll}>
        <DeploySessionCityAreas isDeploymentSpotsAreasVisible={!hasServerClusters} />
        <PhotosMarkers photosClusters={photosClusters} zoomLevel={zoomLevel} spots={allSpots} onPress={openPhotos} />
        <DeploySessionVehicleMarkers />
        <SpotMarker
          spots={spots}
          selectedSpotId={selectedSpotId}
          zoomLevel={zoomLevel}
          onMarkerPress={isSpotLocked ? undefined : selectSpot}
          onClusterPress={openCluster}
        />
        {hasServerClusters && <ClusterMarker clusterAreaList={clusterAreas} onClusterPress={openCluster} />}
      </MapView>
      <MapControlsPosition>
        <View />
        <MapControls
          isSearchButtonVisible={!isSpotLocked}
          onSearchButtonPress={toggleSearch}
          onCityAreasButtonPress={() => {
            deselect();
            setIsSpotSearchVisible?.(false);
          }}
        />
      </MapControlsPosition>
    </>
  );
}
