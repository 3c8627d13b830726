import type {Map as GlMap, PaddingOptions} from 'maplibre-gl';
import {useEffect, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react';

import {BrowserMap} from './BrowserMap';
import {BrowserMapContext} from './BrowserMapContext';
import {loadMapEngine} from './loadMapEngine';
import type {MapCanvasProps, MapPadding, MapViewHandle} from './map.types';
import {addMapAccessToken} from './mapAccessToken';

const FOLLOW_DURATION_MS = 500;
/** How old the places of the symbols may be while a hand moves the map. */
const DRAGGING_FADE_DURATION_MS = 200;
const fillStyle = {position: 'absolute', inset: 0} as const;
const notice = {margin: '40vh 32px', textAlign: 'center', fontFamily: 'sans-serif', color: 'gray'} as const;

const toPaddingOptions = (padding: MapPadding): number | PaddingOptions =>
  typeof padding === 'number' ? padding : {top: padding[0], right: padding[1], bottom: padding[2], left: padding[3]};

export function MapCanvas(props: MapCanvasProps) {
  const {styleUrl, map: mapHandle, camera, followUserMode, userPosition, testID, children} = props;
  const container = useRef<HTMLDivElement>(null);
  const glMap = useRef<GlMap>(null);
  const [browserMap, setBrowserMap] = useState<BrowserMap>();
  const [failure, setFailure] = useState<string>();

  // The map calls these long after the draw that made them.
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });

  useEffect(() => {
    let created: BrowserMap | undefined;
    let isUnmounted = false;

    async function create() {
      const engine = await loadMapEngine();
      if (isUnmounted || !container.current) return;
      const {initialCenter: center, initialZoom: zoom, minZoom} = latest.current;
      const map = new engine.Map({
        container: container.current,
        center,
        zoom,
        minZoom,
        attributionControl: false,
        pitchWithRotate: false,
        touchPitch: false,
        // Else the map is missing on pictures of the screen.
        canvasContextAttributes: {preserveDrawingBuffer: true},
        // A marker that fades in after each poll looks like one that went away.
        fadeDuration: 0,
        transformRequest: url => ({url: addMapAccessToken(url)}),
      });
      const result = new BrowserMap(engine, map, addMapAccessToken);
      created = result;
      glMap.current = map;
      // Without fading the engine places every symbol anew in each frame, which a dragged map has no time for.
      map.on('dragstart', () => (map._fadeDuration = DRAGGING_FADE_DURATION_MS));
      map.on('moveend', () => (map._fadeDuration = 0));
      map.on('load', () => latest.current.onLoad?.());
      map.on('move', () => latest.current.onCameraChange?.({center: map.getCenter().toArray(), zoom: map.getZoom()}));
      map.on('dragstart', () => latest.current.followUserMode && latest.current.onFollowEnd?.());
      map.on('click', event => {
        if (!result.handlePress(event)) latest.current.onPress?.({lngLat: event.lngLat.toArray()});
      });
      result.runWhenStyleLoaded(() => setBrowserMap(result));
      await result.setStyle(latest.current.styleUrl);
    }

    create().catch((error: Error) => {
      if (isUnmounted) return;
      setFailure(error.message);
      latest.current.onUnavailable?.();
      // Whoever watches the page's errors hears of it too, instead of waiting for a map.
      reportError(error);
    });
    return () => {
      isUnmounted = true;
      created?.remove();
      glMap.current = null;
    };
  }, []);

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
  // The camera moves before the style is there, so that a map can open at a place it was asked for.
  useImperativeHandle(
    camera,
    () => ({
      flyTo: stop => glMap.current?.flyTo(stop),
      fitBounds: (southWest, northEast, {padding, duration}) =>
        glMap.current?.fitBounds([southWest, northEast], {padding: toPaddingOptions(padding), duration}),
      // Following goes on at once and would cut an animation off.
      resetHeading: () => glMap.current?.jumpTo({bearing: 0, pitch: 0}),
    }),
    [],
  );

  const [lng, lat] = userPosition ?? [];
  useEffect(() => {
    if (!browserMap || !followUserMode || lng === undefined || lat === undefined) return;
    browserMap.map.easeTo({center: [lng, lat], duration: FOLLOW_DURATION_MS});
  }, [browserMap, followUserMode, lng, lat]);

  return (
    <div style={fillStyle} data-testid={testID}>
      <div ref={container} style={fillStyle} />
      {failure !== undefined && (
        <p role="alert" style={notice}>
          This browser cannot draw the map. {failure}.
        </p>
      )}
      {browserMap && <BrowserMapContext value={browserMap}>{children}</BrowserMapContext>}
    </div>
  );
}
