import {Camera, type CameraRef, Map, type MapRef} from '@maplibre/maplibre-react-native';
import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';

import {usePressAfterRender} from '../../utils/hooks/usePressAfterRender';
import {fetchMapStyle} from './fetchMapStyle';
import type {MapCanvasProps, MapPadding} from './map.types';
import {MapStyleLoadedContext} from './MapStyleLoadedContext';

const FOLLOW_ANIMATION_DURATION_MS = 500;

const toPaddingOptions = (padding: MapPadding) => {
  const [top, right, bottom, left] = typeof padding === 'number' ? [padding, padding, padding, padding] : padding;
  return {top, right, bottom, left};
};

/**
 * Styles that any map can show without waiting, keyed by URL. The values are styles as JSON that the app has fetched. If
 * a map has loaded the style itself, the value is only the URL, because the style is then in the map's cache.
 */
const availableStyles: Record<string, string> = {};

/**
 * Returns the style that the map shows. While the map loads a style, it hides everything else, such as vehicles. So after
 * a change, this hook returns the previous style until the new one has been fetched.
 */
function useMapStyle(styleUrl: string, isMapLoaded: boolean) {
  const [url, setUrl] = useState(styleUrl);
  // Don't wait if the new style is available, or if the map is still loading its first style and shows nothing yet.
  if (url !== styleUrl && (!isMapLoaded || styleUrl in availableStyles)) setUrl(styleUrl);

  useEffect(() => {
    if (url === styleUrl) return;
    let isSelected = true;
    void fetchMapStyle(styleUrl, () => isSelected).then(style => {
      if (!style) return;
      availableStyles[styleUrl] = JSON.stringify(style);
      setUrl(styleUrl);
    });
    return () => {
      isSelected = false;
    };
  }, [url, styleUrl]);

  return {url, mapStyle: availableStyles[url] ?? url};
}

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
  const press = usePressAfterRender(onPress);
  const {url: shownStyleUrl, mapStyle} = useMapStyle(styleUrl, loadedStyleUrl !== undefined);

  // The native camera ignores moves until the map has loaded its first style. Keep the last one until then.
  const pendingMove = useRef<() => void>(undefined);
  const moveWhenLoaded = (move: () => void) => {
    if (loadedStyleUrl) move();
    else pendingMove.current = move;
  };
  useImperativeHandle(camera, () => ({
    flyTo: stop => moveWhenLoaded(() => engineCamera.current?.flyTo(stop)),
    fitBounds: ([west, south], [east, north], {padding, duration}) =>
      moveWhenLoaded(() =>
        engineCamera.current?.fitBounds([west, south, east, north], {
          padding: toPaddingOptions(padding),
          duration,
          easing: 'ease',
        }),
      ),
    resetHeading: () => void engineCamera.current?.setStop({bearing: 0, pitch: 0}),
  }));
  useEffect(() => {
    if (!loadedStyleUrl) return;
    pendingMove.current?.();
    pendingMove.current = undefined;
  }, [loadedStyleUrl]);

  const [lng, lat] = userPosition ?? [];
  useEffect(() => {
    if (!followUserMode || lng === undefined || lat === undefined) return;
    engineCamera.current?.easeTo({center: [lng, lat], duration: FOLLOW_ANIMATION_DURATION_MS});
  }, [followUserMode, lng, lat]);

  return (
    <Map
      ref={map as Ref<MapRef>}
      style={StyleSheet.absoluteFill}
      mapStyle={mapStyle}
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
        setLoadedStyleUrl(shownStyleUrl);
        availableStyles[shownStyleUrl] ??= shownStyleUrl;
      }}
      onRegionWillChange={({nativeEvent}) => {
        if (followUserMode && nativeEvent.userInteraction) onFollowEnd?.();
      }}
      onRegionIsChanging={({nativeEvent: {center, zoom}}) => onCameraChange?.({center, zoom})}
      onRegionDidChange={({nativeEvent: {center, zoom}}) => onCameraChange?.({center, zoom})}
      onPress={({nativeEvent}) => press?.({lngLat: nativeEvent.lngLat})}
    >
      <Camera
        ref={engineCamera}
        initialViewState={{center: initialCenter, zoom: initialZoom, pitch: 0}}
        minZoom={minZoom}
      />
      {loadedStyleUrl && (
        <MapStyleLoadedContext value={loadedStyleUrl === shownStyleUrl}>{children}</MapStyleLoadedContext>
      )}
    </Map>
  );
}
