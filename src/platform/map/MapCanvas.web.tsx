import type {Map as GlMap, PaddingOptions} from 'maplibre-gl';
import {useEffect, useImperativeHandle, useRef, useState} from 'react';

import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {BrowserMap} from './BrowserMap';
import {BrowserMapContext} from './BrowserMapContext';
import {loadMapEngine} from './loadMapEngine';
import type {MapCanvasProps, MapPadding, MapViewHandle} from './map.types';
import {withMapAccessToken} from './mapAccessToken';

const FOLLOW_ANIMATION_DURATION_MS = 500;
/** While the user drags the map, its symbols are repositioned at most once per interval. */
const DRAGGING_SYMBOL_UPDATE_INTERVAL_MS = 200;
const fillParentStyle = {position: 'absolute', inset: 0} as const;
const notice = {margin: '40vh 32px', textAlign: 'center', fontFamily: 'sans-serif', color: 'gray'} as const;

const toPaddingOptions = (padding: MapPadding): number | PaddingOptions =>
  typeof padding === 'number' ? padding : {top: padding[0], right: padding[1], bottom: padding[2], left: padding[3]};

export function MapCanvas(props: MapCanvasProps) {
  const {styleUrl, map: mapHandle, camera, followUserMode, userPosition, testID, children} = props;
  const container = useRef<HTMLDivElement>(null);
  const glMap = useRef<GlMap>(null);
  const [browserMap, setBrowserMap] = useState<BrowserMap>();
  const [failure, setFailure] = useState<string>();

  // The map's event handlers are created only once, so they read the latest props from this ref.
  const latestProps = useLatestRef(props);

  useEffect(() => {
    let created: BrowserMap | undefined;
    let isUnmounted = false;

    async function create() {
      const engine = await loadMapEngine();
      if (isUnmounted || !container.current) return;
      const {initialCenter: center, initialZoom: zoom, minZoom} = latestProps.current;
      const map = new engine.Map({
        container: container.current,
        center,
        zoom,
        minZoom,
        attributionControl: false,
        pitchWithRotate: false,
        touchPitch: false,
        // Without this, the map is missing from screenshots.
        canvasContextAttributes: {preserveDrawingBuffer: true},
        // With fading, markers would seem to disappear and reappear on every poll.
        fadeDuration: 0,
        transformRequest: url => ({url: withMapAccessToken(url)}),
      });
      const result = new BrowserMap(engine, map);
      created = result;
      glMap.current = map;
      // Without fading, the engine repositions all symbols in every frame, which is too slow while the user drags the
      // map. With a fade duration, it does so only once per duration.
      map.on('dragstart', () => (map._fadeDuration = DRAGGING_SYMBOL_UPDATE_INTERVAL_MS));
      map.on('moveend', () => (map._fadeDuration = 0));
      map.on('load', () => latestProps.current.onLoad?.());
      map.on('move', () =>
        latestProps.current.onCameraChange?.({center: map.getCenter().toArray(), zoom: map.getZoom()}),
      );
      map.on('dragstart', () => latestProps.current.followUserMode && latestProps.current.onFollowEnd?.());
      map.on('click', event => {
        if (!result.handlePress(event)) latestProps.current.onPress?.({lngLat: event.lngLat.toArray()});
      });
      result.runWhenStyleLoaded(() => setBrowserMap(result));
      await result.setStyle(latestProps.current.styleUrl);
    }

    create().catch((error: Error) => {
      if (isUnmounted) return;
      setFailure(error.message);
      latestProps.current.onUnavailable?.();
      // Also report this as an uncaught error. That way, it appears in crash reports, and browser tests don't keep
      // waiting for the map.
      reportError(error);
    });
    return () => {
      isUnmounted = true;
      created?.remove();
      glMap.current = null;
    };
  }, [latestProps]);

  useEffect(() => {
    void browserMap?.setStyle(styleUrl);
  }, [browserMap, styleUrl]);

  useImperativeHandle<MapViewHandle | null, MapViewHandle | null>(
    mapHandle,
    () =>
      browserMap
        ? {getCenter: async () => browserMap.map.getCenter().toArray(), getZoom: async () => browserMap.map.getZoom()}
        : null,
    [browserMap],
  );
  // This handle is available before the style has loaded, so that the map can open at a requested position.
  useImperativeHandle(
    camera,
    () => ({
      flyTo: stop => glMap.current?.flyTo(stop),
      fitBounds: (southWest, northEast, {padding, duration}) =>
        glMap.current?.fitBounds([southWest, northEast], {padding: toPaddingOptions(padding), duration}),
      // Don't animate this. While the map follows the user, the next position update would interrupt the rotation.
      resetHeading: () => glMap.current?.jumpTo({bearing: 0, pitch: 0}),
    }),
    [],
  );

  const [lng, lat] = userPosition ?? [];
  useEffect(() => {
    if (!browserMap || !followUserMode || lng === undefined || lat === undefined) return;
    browserMap.map.easeTo({center: [lng, lat], duration: FOLLOW_ANIMATION_DURATION_MS});
  }, [browserMap, followUserMode, lng, lat]);

  return (
    <div style={fillParentStyle} data-testid={testID}>
      <div ref={container} style={fillParentStyle} />
      {failure !== undefined && (
        <p role="alert" style={notice}>
          This browser cannot draw the map. {failure}.
        </p>
      )}
      {browserMap && <BrowserMapContext value={browserMap}>{children}</BrowserMapContext>}
    </div>
  );
}
