/*
 * Measures the time from handing over a new vehicle list to seeing its markers, in the app's
 * gallery and on a page with nothing but the map library. Both pages stay open for all sizes and
 * take turns, driven by a common poll number that decides the color of the watched pin. `mapWatch`
 * in the page starts the change itself and waits for that color at one pixel, so traffic between
 * Playwright and the page isn't timed. Each size ends with an equal list, to count what the app
 * redraws for nothing.
 */
import type {Browser, Page} from '@playwright/test';
import type * as MapLibrary from 'maplibre-gl';
import type {GeoJSONSource, Map as GlMap} from 'maplibre-gl';

import {getVehiclesShape} from '../../src/components/map/vehicles/getVehiclesShape';
import {makeManyVehicles} from '../../src/screens/gallery/sections/manyVehicles';
import {type Measurement, median, ms} from './measurement';
import {watchMap} from './watchMap';

const SIZES = [500, 5000, 20000];
const RUNS = 9;
/** On the pin of the vehicle in the middle, beside its drawing. */
const PIN = {x: -6, y: -22};
/** Of the vehicle in the middle, which every other poll makes urgent. */
const colorOf = (poll: number) => (poll % 2 ? [216, 31, 48] : [23, 137, 90]);

async function openPage(browser: Browser, url: string) {
  const page = await browser.newPage({
    viewport: {width: 412, height: 892},
    geolocation: {latitude: 54.6872, longitude: 25.2797},
    permissions: ['geolocation'],
  });
  // Has to come before the navigation, so that the watch is in place when the page creates its
  // map.
  await watchMap(page);
  await page.goto(url);
  return page;
}

/** The map library alone, with one source and one layer. */
async function openBareMap(browser: Browser, url: string): Promise<Page> {
  // Opening a file of the server first gives the page the server's origin, which it keeps when
  // `setContent` replaces the document. The style can then be loaded from the same origin.
  const page = await openPage(browser, `${url}/__map/styles/flat.json`);
  await page.setContent('<div id="map" style="width:412px;height:560px"></div>');
  await page.addScriptTag({path: require.resolve('maplibre-gl/dist/maplibre-gl.js')});
  await page.evaluate(async style => {
    const {maplibregl} = window as unknown as {maplibregl: typeof MapLibrary};
    const map = new maplibregl.Map({container: 'map', style, center: [25.2797, 54.6872], zoom: 15, fadeDuration: 0});
    // Sources and layers can't be added before the style has loaded.
    await map.once('load');
    // Clusters end at zoom 10, and the map stands at 15, so the vehicles are drawn one by one. The
    // library still has to build the clusters for each new list.
    map.addSource('vehicles', {
      type: 'geojson',
      data: {type: 'FeatureCollection', features: []},
      cluster: true,
      clusterRadius: 50,
      clusterMaxZoom: 10,
    });
    map.addLayer({
      id: 'vehicles',
      type: 'symbol',
      source: 'vehicles',
      layout: {
        'icon-image': ['get', 'icon'],
        'icon-anchor': 'bottom',
        'icon-allow-overlap': true,
        'symbol-sort-key': ['get', 'sortKey'],
      },
    });
    // Later `evaluate` calls have their own scope and reach the map only through `window`.
    Object.assign(window, {map});
  }, `${url}/__map/styles/flat.json`);
  return page;
}

/**
 * The shape is built in Node and passed in before the clock starts, so the bare time covers only
 * `setData` and the drawing. The pixel is 200, 258: the center of the 412 by 560 map, moved by
 * `PIN`.
 */
const timeBareMap = (page: Page, count: number, poll: number) =>
  page.evaluate(
    ({data, pixel, color}) => {
      const {map} = window as unknown as {map: GlMap};
      return mapWatch.time(() => void map.getSource<GeoJSONSource>('vehicles')!.setData(data), pixel, color);
    },
    {
      data: getVehiclesShape({vehicles: makeManyVehicles(count, poll), zoomLevel: 15}),
      pixel: {x: 206 + PIN.x, y: 280 + PIN.y},
      color: colorOf(poll),
    },
  );

/**
 * Sent to the page as source text, so it may use nothing but its argument and globals of the page.
 */
const press = (id: string) => document.querySelector<HTMLElement>(`[data-testid="${id}"]`)!.click();

async function openApp(browser: Browser, url: string) {
  const page = await openPage(browser, `${url}/kit-gallery/map-load`);
  await page.locator('.maplibregl-canvas').waitFor();
  await page.evaluate(`globalThis.press = ${String(press)}`);
  await page.waitForTimeout(3000);
  return page;
}

const timeApp = async (page: Page, count: number, poll: number) => {
  // Choosing the list happens outside the timed part, which begins with the press on "show".
  await page.getByTestId(`gallery.load.${count}`).click();
  return page.evaluate(
    ({pixel, color}) => mapWatch.time(() => (globalThis as unknown as {press(id: string): void}).press('gallery.load.show'), pixel, color),
    {pixel: {x: 206 + PIN.x, y: 280 + PIN.y}, color: colorOf(poll)},
  );
};

export const mapMarkers: Measurement = {
  name: 'From a new vehicle list to its markers, against the bare map library with the same points (aim: 1.2 times)',
  async measure({browser, backend}) {
    const [bare, app] = [await openBareMap(browser, backend.url), await openApp(browser, backend.url)];
    const lines: string[] = [];
    // Runs on across the sizes. With nine runs, a size ends on the color it began with: polls 0
    // and 8 are green. Starting again at 0 would ask for green while the pin is still green, but
    // poll 9 asks for red.
    let poll = 0;
    for (const size of SIZES) {
      const times = {bare: [] as number[], app: [] as number[]};
      for (let run = 0; run < RUNS; run += 1, poll += 1) {
        times.bare.push(await timeBareMap(bare, size, poll));
        times.app.push(await timeApp(app, size, poll));
        // The tasks follow the pins; they must not slow the next run.
        await app.waitForTimeout(300);
      }
      const [ours, theirs] = [median(times.app), median(times.bare)];
      await app.getByTestId('gallery.load.equal').click();
      await app.waitForTimeout(500);
      const {draws, longTasks} = await app.evaluate(() =>
        mapWatch.count(() => (globalThis as unknown as {press(id: string): void}).press('gallery.load.show')),
      );
      lines.push(
        `${size} vehicles: ${(ours / theirs).toFixed(2)} times (${ms(ours)} against ${ms(theirs)}); an equal list: ${draws} draws, ${longTasks} long tasks`,
      );
    }
    await bare.close();
    await app.close();
    return lines;
  },
};
