import {Camera, type CameraRef, Map, type MapRef} from '@maplibre/maplibre-react-native';
import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';

import type {MapCanvasProps, MapPadding} from './map.types';
import {MapStyleLoadedContext} from './MapStyleLoadedContext';

const FOLLOW_ANIMATION_DURATION_MS = 500;

const toPaddingOptions = (padding: MapPadding) => {
  const [top, right, bottom, left] = typeof padding === 'number' ? [padding, padding, padding, padding] : padding;
  return {top, right, bottom, left};
};

export function MapCanvas({
  styleUrl,
  map,
  camera,
  initialCenter,
  initialZoom,
  minZoom,
  followUserMode,
  userPosition,
  onFollowEnd,
  onLoad,
  onCameraChange,
  onPress,
  testID,
  children,
}: MapCanvasProps) {
  const engineCamera = useRef<CameraRef>(null);
  const [loadedStyleUrl, setLoadedStyleUrl] = useState<string>();

  useImperativeHandle(camera, () => ({
    flyTo: stop => engineCamera.current?.flyTo(stop),
    fitBounds: ([west, south], [east, north], {padding, duration}) =>
      engineCamera.current?.fitBounds([west, south, east, north], {
        padding: toPaddingOptions(padding),
        duration,
        easing: 'ease',
      }),
    resetHeading: () => void engineCamera.current?.setStop({bearing: 0, pitch: 0}),
  }));

  const [lng, lat] = userPosition ?? [];
  useEffect(() => {
    if (!followUserMode || lng === undefined || lat === undefined) return;
    engineCamera.current?.easeTo({center: [lng, lat], duration: FOLLOW_ANIMATION_DURATION_MS});
  }, [followUserMode, lng, lat]);

  return (
    <Map
      ref={map as Ref<MapRef>}
      style={StyleSheet.absoluteFill}
      mapStyle={styleUrl}
      logo={false}
      attribution={false}
      compass={false}
      scaleBar={false}
      touchPitch={false}
      // Without this, dragging the map would scroll a surrounding scroll view instead.
      dragPan
      testID={testID}
      onDidFinishLoadingStyle={() => {
        // Don't wait until all tiles have loaded. On a slow connection that can take minutes.
        if (!loadedStyleUrl) onLoad?.();
        setLoadedStyleUrl(styleUrl);
      }}
      onRegionWillChange={({nativeEvent}) => {
        if (followUserMode && nativeEvent.userInteraction) onFollowEnd?.();
      }}
      onRegionIsChanging={({nativeEvent: {center, zoom}}) => onCameraChange?.({center, zoom})}
      onRegionDidChange={({nativeEvent: {center, zoom}}) => onCameraChange?.({center, zoom})}
      onPress={({nativeEvent}) => onPress?.({lngLat: nativeEvent.lngLat})}
    >
      <Camera
        ref={engineCamera}
        initialViewState={{center: initialCenter, zoom: initialZoom, pitch: 0}}
        minZoom={minZoom}
      />
      {loadedStyleUrl && <MapStyleLoadedContext value={loadedStyleUrl === styleUrl}>{children}</MapStyleLoadedContext>}
    </Map>
  );
}
