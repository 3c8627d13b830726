import {type ReactNode, useCallback, useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {appConfig} from '../../app/config/appConfig';
import type {MapCameraPosition, MapCanvasProps} from '../../platform/map/map.types';
import {MapCanvas} from '../../platform/map/MapCanvas';
import {selectMapType} from '../../rdx/map/selectors';
import {selectAvailablePositionData} from '../../rdx/position/selectors';
import {useDebouncedCallback} from '../../utils/hooks/useDebouncedCallback';
import {useIsDarkMode} from '../screen/useIsDarkMode';
import {ChargerLocations} from './chargers/ChargerLocations';
import {CurrentPositionMarker} from './CurrentPositionMarker';
import {getMapStyleUrl} from './getMapStyleUrl';
import {useMapViewContext} from './MapViewContext';
import {MarkerCameraContext, MarkerCameraStore} from './markerCamera';
import {OrderLayer} from './OrderLayer';
import {WaitingForMapPlaceholder} from './WaitingForMapPlaceholder';
import {WaitingForPositionPlaceholder} from './WaitingForPositionPlaceholder';

const ZOOM_DEBOUNCE_MS = 100;

interface MapViewProps {
  /** Called for presses that no layer has handled. */
  onPress?: MapCanvasProps['onPress'];
  showCurrentPosition?: boolean;
  showChargerLocations?: boolean;
  children?: ReactNode;
}

/** The interactive map that all screens use. Render it inside a `MapProvider`. */
export function MapView({onPress, showCurrentPosition = true, showChargerLocations = true, children}: MapViewProps) {
  const position = useSelector(selectAvailablePositionData);
  const [initialPosition, setInitialPosition] = useState(position);
  if (!initialPosition && position) setInitialPosition(position);
  const markerCamera = useMemo(() => {
    if (!initialPosition) return undefined;
    return new MarkerCameraStore({center: [initialPosition.lng, initialPosition.lat], zoom: appConfig.defaultZoom});
  }, [initialPosition]);

  const [isPlaceholderVisible, setIsPlaceholderVisible] = useState(true);
  const mapType = useSelector(selectMapType);
  const isDarkMode = useIsDarkMode();
  const {zoomLevel, setZoomLevel, map, camera, shouldFollowUserLocation, setShouldFollowUserLocation, followUserMode} =
    useMapViewContext();
  const debouncedSetZoomLevel = useDebouncedCallback(setZoomLevel, ZOOM_DEBOUNCE_MS);
  const onCameraChange = useCallback(
    (next: MapCameraPosition) => {
      debouncedSetZoomLevel(next.zoom);
      markerCamera?.moveTo(next);
    },
    [debouncedSetZoomLevel, markerCamera],
  );

  if (!initialPosition) return <WaitingForPositionPlaceholder />;
  return (
    <View collapsable={false} style={StyleSheet.absoluteFill}>
      <MapCanvas
        styleUrl={getMapStyleUrl(mapType, isDarkMode)}
        map={map}
        camera={camera}
        initialCenter={[initialPosition.lng, initialPosition.lat]}
        initialZoom={appConfig.defaultZoom}
        minZoom={appConfig.minimalZoomLevel}
        followUserMode={shouldFollowUserLocation ? followUserMode : undefined}
        userPosition={position ? [position.lng, position.lat] : undefined}
        onFollowEnd={() => setShouldFollowUserLocation(false)}
        onUnavailable={() => setIsPlaceholderVisible(false)}
        onCameraChange={onCameraChange}
        onPress={onPress}
        onLoad={() => {
          setIsPlaceholderVisible(false);
          setShouldFollowUserLocation(showCurrentPosition);
        }}
      >
        <OrderLayer />
        {showCurrentPosition && <CurrentPositionMarker />}
        {showChargerLocations && <ChargerLocations zoomLevel={zoomLevel} />}
        <MarkerCameraContext value={markerCamera}>{children}</MarkerCameraContext>
      </MapCanvas>
      {isPlaceholderVisible && <WaitingForMapPlaceholder />}
    </View>
  );
}
