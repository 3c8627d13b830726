/*
 * Times how long the map takes to appear with the worker's position after a press in the menu,
 * against a map that the bare library creates from nothing. Both pages share a context, and with
 * it the screen size and the location, and wait for the same color at the same pixel. After the
 * timed runs, the app stays open to count what polls of unchanged positions cost. The first import
 * provides the global `$tid`.
 */
import '../../src/components/testIds/globalTestIds';

import type * as MapLibrary from 'maplibre-gl';

import {login} from '../../e2e/login';
import {openMenu} from '../../e2e/openMenu';
import {openSettings} from '../../e2e/openSettings';
import {addMapWatch} from './addMapWatch';
import {type Benchmark, formatMs, median} from './benchmark';

const RUN_COUNT = 7;
/** The marker at the worker's position, which is in the center of the screen. */
const workerMarkerPixelAndColor = {pixel: {x: 206, y: 446}, color: [31, 111, 235]};

/**
 * Its source text is put into the script for the page, so it can't refer to anything else in this
 * module.
 */
const clickElementWithTestId = (id: string) => document.querySelector<HTMLElement>(`[data-testid="${id}"]`)!.click();

export const mapOpeningBenchmark: Benchmark = {
  name: "Time from the menu to the map with the worker's position, compared with the bare map library",
  async measure({browser, backend}) {
    const context = await browser.newContext({
      baseURL: backend.url,
      viewport: {width: 412, height: 892},
      geolocation: {latitude: 54.6872, longitude: 25.2797},
      permissions: ['geolocation'],
    });
    const app = await context.newPage();
    await addMapWatch(app);
    await login(app, 'contractor');
    // The app has shown its map once before the first run, just as the bare page has its library
    // loaded before its runs.
    await app.locator('.maplibregl-canvas').waitFor();
    const bare = await context.newPage();
    await addMapWatch(bare);
    await bare.goto('/__map/styles/flat.json');
    await bare.setContent('<div id="map" style="position:fixed;inset:0"></div>');
    await bare.addScriptTag({path: require.resolve('maplibre-gl/dist/maplibre-gl.js')});

    const times = {app: [] as number[], bare: [] as number[]};
    const polls = {draws: 0, longTasks: 0};
    for (let run = 0; run < RUN_COUNT; run += 1) {
      // Browsers can hold back the frames of a page in the background, so the page to be timed
      // comes to the front first.
      await app.bringToFront();
      await openSettings(app);
      await openMenu(app);
      await app.waitForTimeout(500);
      // Passed as a string, because it contains the source of the click function. The test id,
      // pixel and color are resolved here and written in as JSON.
      times.app.push(
        await app.evaluate(
          `mapWatch.time(() => (${String(clickElementWithTestId)})(${JSON.stringify($tid.components.MenuView.items.collection)}), ${JSON.stringify(workerMarkerPixelAndColor.pixel)}, ${JSON.stringify(workerMarkerPixelAndColor.color)})`,
        ),
      );
      await bare.bringToFront();
      times.bare.push(
        await bare.evaluate(({pixel, color}) => {
          const {maplibregl} = window as unknown as {maplibregl: typeof MapLibrary};
          // The location of the context, with the longitude first, as the library expects. It puts
          // the dot at 206, 446, the middle of the 412 by 892 screen.
          const center: [number, number] = [25.2797, 54.6872];
          let map: MapLibrary.Map | undefined;
          const open = () => {
            map = new maplibregl.Map({
              container: 'map',
              style: '/__map/styles/flat.json',
              center,
              zoom: 15,
              fadeDuration: 0,
            });
            map.on('style.load', () => {
              map!.addSource('dot', {type: 'geojson', data: {type: 'Point', coordinates: center}});
              // The color is the awaited one in hexadecimal: 1f, 6f and eb are 31, 111 and 235.
              map!.addLayer({
                id: 'dot',
                type: 'circle',
                source: 'dot',
                paint: {'circle-radius': 8, 'circle-color': '#1f6feb'},
              });
            });
          };
          // Removes the map even if the wait fails. The old dot would otherwise remain at the
          // watched pixel and end the next run at once.
          return mapWatch.time(open, pixel, color).finally(() => map!.remove());
        }, workerMarkerPixelAndColor),
      );
    }

    // Remove the co-workers, because two of them walk. Their new positions would redraw the map, but this part measures
    // polls that change nothing.
    const places = Object.keys(backend.controls.liveState.charger_locations);
    backend.controls.patchState({charger_locations: Object.fromEntries(places.map(id => [id, null]))});
    await app.bringToFront();
    await app.waitForTimeout(11_000);
    // Forgets the polls made during the wait, so the loop below ends with a new one.
    backend.controls.clearRequests();
    // Count in steps of one second. The last step starts after the poll, so it includes everything that the poll
    // causes.
    for (let isOver = false; !isOver;) {
      // Checked before counting: if the poll arrives during the fourth second, the fifth check
      // sees it, and the fifth second is still counted before the loop ends.
      isOver = backend.controls.getRequests('/charger/getChargerLocations').length > 0;
      const {draws, longTasks} = await app.evaluate(() => mapWatch.count(1000));
      polls.draws += draws;
      polls.longTasks += longTasks.length;
    }
    await context.close();
    const [ours, theirs] = [median(times.app), median(times.bare)];
    return [
      `${(ours / theirs).toFixed(2)} times as long (${formatMs(ours)} vs. ${formatMs(theirs)})`,
      `polling unchanged positions of co-workers: ${polls.draws} draw calls, ${polls.longTasks} long tasks`,
    ];
  },
};
