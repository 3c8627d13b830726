import type {SymbolLayerSpecification} from '@maplibre/maplibre-gl-style-spec';
import type {FeatureCollection} from 'geojson';
import {useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {appConfig} from '../../app/config/appConfig';
import type {RentalCityAreaType} from '../../gen/didodoVazaz/enums/RentalCityAreaType';
import {MapCanvas} from '../../platform/map/MapCanvas';
import {MapLayer} from '../../platform/map/MapLayer';
import {MapSource} from '../../platform/map/MapSource';
import {selectSpotWithoutVehiclesToDeploy} from '../../rdx/deploy/spots/selectors';
import {CityAreas} from './areas/CityAreas';
import {lightMapStyleUrl} from './getMapStyleUrl';
import {OrderLayer} from './OrderLayer';
import {OrderLayerIndex} from './OrderLayerIndex';
import {SpotMarker} from './spots/SpotMarker';

interface LocationMapProps {
  lat: number;
  lng: number;
  /** Name of the icon that marks the location. The map style must contain it. */
  iconName: string;
  /** Defaults to all types. Pass the same array on every render. Otherwise, the map rebuilds the areas each time. */
  areaTypes?: readonly RentalCityAreaType[];
  hasSpots: boolean;
  testID?: string;
}

function DeploymentSpotMarkers({zoomLevel}: {zoomLevel: number}) {
  const spots = useSelector(selectSpotWithoutVehiclesToDeploy);
  return <SpotMarker spots={spots} zoomLevel={zoomLevel} />;
}

/**
 * A small map that shows one location, for use on scrolling pages. The map doesn't follow the worker, and it doesn't
 * move if `lat` and `lng` change.
 */
export function LocationMap({lat, lng, iconName, areaTypes, hasSpots, testID}: LocationMapProps) {
  const [zoomLevel, setZoomLevel] = useState(0);
  const place = useMemo(
    (): FeatureCollection => ({
      type: 'FeatureCollection',
      features: [{type: 'Feature', properties: {}, geometry: {type: 'Point', coordinates: [lng, lat]}}],
    }),
    [lng, lat],
  );
  const layout = useMemo(
    (): SymbolLayerSpecification['layout'] => ({
      'icon-image': iconName,
      'icon-anchor': 'center',
      'icon-size': 1,
      'icon-allow-overlap': true,
    }),
    [iconName],
  );
  return (
    <View style={styles.map} testID={testID}>
      <MapCanvas
        styleUrl={lightMapStyleUrl}
        initialCenter={[lng, lat]}
        initialZoom={appConfig.defaultZoom}
        onCameraChange={({zoom}) => setZoomLevel(Math.floor(zoom))}
      >
        <OrderLayer />
        <CityAreas displayTypes={areaTypes} />
        <MapSource id="placeShapePosition" data={place}>
          <MapLayer id="placePosition" type="symbol" layout={layout} beforeId={OrderLayerIndex.EVENT_MARKERS} />
        </MapSource>
        {hasSpots && <DeploymentSpotMarkers zoomLevel={zoomLevel} />}
      </MapCanvas>
    </View>
  );
}

const styles = StyleSheet.create({map: {height: 256}});
