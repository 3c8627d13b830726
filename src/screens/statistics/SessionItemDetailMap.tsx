import type {SymbolLayerSpecification} from '@maplibre/maplibre-gl-style-spec';
import type {FeatureCollection} from 'geojson';
import {useEffect, useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {appConfig} from '../../app/config/appConfig';
import {CityAreas} from '../../components/map/areas/CityAreas';
import {lightMapStyleUrl} from '../../components/map/getMapStyleUrl';
import {OrderLayer} from '../../components/map/OrderLayer';
import {OrderLayerIndex} from '../../components/map/OrderLayerIndex';
import {SpotMarker} from '../../components/map/spots/SpotMarker';
import {RentalCityAreaType} from '../../gen/didodoVazaz/enums/RentalCityAreaType';
import type {StatisticsSessionDetail} from '../../gen/didodoVazaz/records/StatisticsSessionDetail';
import {MapCanvas} from '../../platform/map/MapCanvas';
import {MapLayer} from '../../platform/map/MapLayer';
import {MapSource} from '../../platform/map/MapSource';
import {cityAreaGetListAsyncActions} from '../../rdx/cityArea/actions';
import {selectSpotWithoutVehiclesToDeploy} from '../../rdx/deploy/spots/selectors';
import {hasSpots} from './hasSpots';

const areaTypes = [RentalCityAreaType.CHARGER_RESPONSIBILITY];
const areaTypesWithSpots = [...areaTypes, RentalCityAreaType.DEPLOYMENT_SPOT];

const taskLayout: SymbolLayerSpecification['layout'] = {
  'icon-image': 'task-location',
  'icon-anchor': 'center',
  'icon-size': 1,
  'icon-allow-overlap': true,
};

interface TaskPlaceMapProps {
  sessionDetail: StatisticsSessionDetail;
  lat: number;
  lng: number;
}

const Spots = ({zoomLevel}: {zoomLevel: number}) => (
  <SpotMarker spots={useSelector(selectSpotWithoutVehiclesToDeploy)} zoomLevel={zoomLevel} />
);

function TaskPlaceMap({sessionDetail, lat, lng}: TaskPlaceMapProps) {
  const dispatch = useDispatch();
  const [zoomLevel, setZoomLevel] = useState(0);
  useEffect(() => {
    dispatch(cityAreaGetListAsyncActions.request());
  }, [dispatch, sessionDetail]);
  const place = useMemo(
    (): FeatureCollection => ({
      type: 'FeatureCollection',
      features: [{type: 'Feature', properties: {}, geometry: {type: 'Point', coordinates: [lng, lat]}}],
    }),
    [lng, lat],
  );
  return (
    <View style={styles.map} testID={$tid.screens.SessionItemDetailScreen.map}>
      <MapCanvas
        styleUrl={lightMapStyleUrl}
        initialCenter={[lng, lat]}
        initialZoom={appConfig.defaultZoom}
        onCameraChange={({zoom}) => setZoomLevel(Math.floor(zoom))}
      >
        <OrderLayer />
        <CityAreas displayTypes={hasSpots(sessionDetail.task_type) ? areaTypesWithSpots : areaTypes} />
        <MapSource id="taskShapePosition" data={place}>
          <MapLayer id="taskPosition" type="symbol" layout={taskLayout} beforeId={OrderLayerIndex.EVENT_MARKERS} />
        </MapSource>
        {hasSpots(sessionDetail.task_type) && <Spots zoomLevel={zoomLevel} />}
      </MapCanvas>
    </View>
  );
}

/** Where the task took place, if that is known. */
export function SessionItemDetailMap({sessionDetail}: {sessionDetail: StatisticsSessionDetail}) {
  const {lat, lng} = sessionDetail;
  if (lat == null || lng == null) return null;
  // A map keeps the place that it began with.
  return <TaskPlaceMap key={`${lat} ${lng}`} sessionDetail={sessionDetail} lat={lat} lng={lng} />;
}

const styles = StyleSheet.create({map: {height: 256}});
