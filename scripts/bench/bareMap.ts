import type {Browser, Page} from '@playwright/test';
import type * as MapLibrary from 'maplibre-gl';
import type {GeoJSONSource, Map as GlMap} from 'maplibre-gl';

import {getVehiclesShape} from '../../src/components/map/vehicles/vehicleShapes';
import type {CollectableVehicle} from '../../src/gen/didodoVazaz/records/CollectableVehicle';
import {diffMapData} from '../../src/platform/map/diffMapData';
import {openBenchPage} from './benchPage';
import {CITY_CENTER, WATCHED_PIXEL} from './benchVehicles';

const MAP_SETTLE_DELAY_MS = 500;

/**
 * Opens the baseline for the app's map: a page that contains only the map library, with all vehicles in one source and
 * one layer.
 */
export async function openBareMap(browser: Browser, url: string, first: readonly CollectableVehicle[]) {
  const page = await openBenchPage(browser);
  const getShape = (vehicles: readonly CollectableVehicle[]) => getVehiclesShape({vehicles, zoomLevel: 15});
  let shape = getShape(first);
  const html = `<!doctype html><div id="map" style="position:absolute;inset:0"></div>
<script src="/__bench/maplibre.js"></script>
<script>(${String(renderBareMap)})(${JSON.stringify(CITY_CENTER)})</script>`;
  await page.route('**/__bench/*', route => {
    const name = new URL(route.request().url()).pathname.split('/').at(-1);
    if (name === 'maplibre.js') return route.fulfill({path: require.resolve('maplibre-gl/dist/maplibre-gl.js')});
    if (name === 'vehicles.json') return route.fulfill({json: shape});
    return route.fulfill({contentType: 'text/html', body: html});
  });
  return {
    page,
    address: `${url}/__bench/map.html`,
    /**
     * Sends only the changed vehicles to the map library, as the app does, and measures how long it takes until the
     * change is visible.
     */
    async timeChange(vehicles: readonly CollectableVehicle[], color: number[]) {
      const next = getShape(vehicles);
      const diff = diffMapData(shape, next);
      if (!diff) throw new Error('The change cannot be sent as a diff, so the bare map would reload all vehicles.');
      shape = next;
      return measureMapUpdate(page, diff, color);
    },
  };
}

const measureMapUpdate = (page: Page, diff: NonNullable<ReturnType<typeof diffMapData>>, color: number[]) =>
  page.evaluate(
    async ({change, pixel, next, settling}) => {
      // Give the page time to finish receiving the change, because only the map update should be measured.
      await new Promise(resolve => setTimeout(resolve, settling));
      const {map} = window as unknown as {map: GlMap};
      return mapWatch.time(() => void map.getSource<GeoJSONSource>('vehicles')!.updateData(change), pixel, next);
    },
    {change: diff, pixel: WATCHED_PIXEL, next: color, settling: MAP_SETTLE_DELAY_MS},
  );

async function renderBareMap({lat, lng}: {lat: number; lng: number}) {
  const {maplibregl} = window as unknown as {maplibregl: typeof MapLibrary};
  const answer = fetch('/__bench/vehicles.json').then(response => response.json());
  const style = '/__map/styles/flat.json';
  const map = new maplibregl.Map({container: 'map', style, center: [lng, lat], zoom: 15, fadeDuration: 0});
  Object.assign(window, {map});
  await map.once('style.load');
  map.addSource('vehicles', {
    type: 'geojson',
    data: await answer,
    cluster: true,
    clusterRadius: 50,
    clusterMaxZoom: 10,
  });
  map.addLayer({
    id: 'vehicles',
    type: 'symbol',
    source: 'vehicles',
    layout: {'icon-image': ['get', 'icon'], 'icon-anchor': 'bottom', 'icon-allow-overlap': true},
  });
}
