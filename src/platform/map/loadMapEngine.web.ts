import type * as MapEngine from 'maplibre-gl';

import {loadModuleWithRetry} from '../../utils/loadModuleWithRetry';

// The app only needs these few rules. Loading the engine's full style sheet would delay the first screen.
const mapCssRules = `
.maplibregl-map{overflow:hidden;position:relative;-webkit-tap-highlight-color:transparent}
.maplibregl-canvas{position:absolute;left:0;top:0}
.maplibregl-canvas-container.maplibregl-interactive{cursor:grab;user-select:none}
.maplibregl-canvas-container.maplibregl-interactive:active{cursor:grabbing}
.maplibregl-canvas-container.maplibregl-touch-zoom-rotate,.maplibregl-canvas-container.maplibregl-touch-zoom-rotate .maplibregl-canvas{touch-action:pan-x pan-y}
.maplibregl-canvas-container.maplibregl-touch-zoom-rotate.maplibregl-touch-drag-pan,.maplibregl-canvas-container.maplibregl-touch-zoom-rotate.maplibregl-touch-drag-pan .maplibregl-canvas{touch-action:none}
.maplibregl-marker{position:absolute;top:0;left:0;will-change:transform}
.maplibregl-canary{background-color:salmon}
`;

let engine: Promise<typeof MapEngine> | undefined;

/**
 * Loads the map library. Call this only when a map is about to be shown, because loading the library earlier would slow
 * down startup.
 */
export function loadMapEngine(): Promise<typeof MapEngine> {
  engine ??= loadModuleWithRetry(() => import('maplibre-gl/dist/maplibre-gl-csp.js')).then(module => {
    const loaded = module.default;
    loaded.setWorkerUrl(require.unstable_resolveWorker('./mapWorker.web.ts'));
    const sheet = document.createElement('style');
    sheet.textContent = mapCssRules;
    document.head.append(sheet);
    return loaded;
  });
  return engine;
}
