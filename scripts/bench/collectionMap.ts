import type {Browser, Page} from '@playwright/test';
import type * as MapLibrary from 'maplibre-gl';
import type {GeoJSONSource, Map as GlMap} from 'maplibre-gl';

import type {DevBackend} from '../../devBackend/startDevBackend';
import {login} from '../../e2e/login';
import {getVehiclesShape} from '../../src/components/map/vehicles/getVehiclesShape';
import {ChargerType} from '../../src/gen/didodoVazaz/enums/ChargerType';
import {VehicleTaskPriority} from '../../src/gen/didodoVazaz/enums/VehicleTaskPriority';
import type {CollectableVehicle} from '../../src/gen/didodoVazaz/records/CollectableVehicle';
import type {VehiclesByCity} from '../../src/gen/didodoVazaz/records/VehiclesByCity';
import {getCollectableVehiclesListAsyncAction} from '../../src/rdx/collection/actions';
import {collectableVehiclesReducer} from '../../src/rdx/collection/collectableVehiclesReducer';
import {type Measurement, median, ms} from './measurement';
import {watchMap} from './watchMap';

const SIZES = [500, 5000, 20000];
const RUNS = 5;
const POLLING_SECONDS = 3;
const CARD_POLLING_MS = 10_000;
const CENTRE = {lat: 54.6872, lng: 25.2797};
/** Stands alone, north of the worker, and changes its priority from poll to poll. */
const WATCHED = {vehicle_id: 1, lat: CENTRE.lat + 0.0018, lng: CENTRE.lng};
/** On its pin, beside the drawing. */
const PIXEL = {x: 200, y: 280};
const RED = [216, 31, 48];
const GREEN = [23, 137, 90];

const PATH = '/charger/getVehiclesByCity';

async function openPage(browser: Browser) {
  const context = await browser.newContext({
    viewport: {width: 412, height: 892},
    geolocation: {latitude: CENTRE.lat, longitude: CENTRE.lng},
    permissions: ['geolocation'],
  });
  const page = await context.newPage();
  await watchMap(page);
  return page;
}

/** Some of the vehicles get more urgent in every second poll. */
function changeVehicles({controls}: DevBackend, isRed: boolean) {
  const priority = isRed ? VehicleTaskPriority.CRITICAL : VehicleTaskPriority.NORMAL;
  Object.values(controls.live.vehicles).forEach((vehicle, index) => {
    if (vehicle.vehicle_id === WATCHED.vehicle_id || index % 50 === 0) vehicle.vehicle_tasks![0]!.priority = priority;
  });
}

function loadVehicles({controls}: DevBackend, count: number) {
  controls.reset({scenario: `vehicles-${count}`, state: {vehicles: {[WATCHED.vehicle_id]: WATCHED}}});
  const {vehicles, configurations} = controls.live;
  // Co-workers walk, and would be drawn anew.
  controls.live.charger_locations = {};
  for (const {vehicle_id: id, lat, lng} of Object.values(vehicles)) {
    const isNear = Math.abs(lat - WATCHED.lat) < 0.001 && Math.abs(lng - WATCHED.lng) < 0.001;
    // Every vehicle of the list has a task whose priority can change.
    if ((isNear && id !== WATCHED.vehicle_id) || !vehicles[id]!.vehicle_tasks?.length) delete vehicles[id];
  }
  for (const {search} of Object.values(configurations)) search.vehicles_polling_interval_s = POLLING_SECONDS;
}

/** The map library alone, with the vehicles in one source and one layer. */
async function openBareMap(browser: Browser, url: string, vehicles: CollectableVehicle[]) {
  const page = await openPage(browser);
  const html = `<!doctype html><div id="map" style="position:absolute;inset:0"></div>
<script src="/__bench/maplibre.js"></script>
<script>(${String(drawBareMap)})(${JSON.stringify(CENTRE)})</script>`;
  await page.route('**/__bench/*', route => {
    const name = new URL(route.request().url()).pathname.split('/').at(-1);
    if (name === 'maplibre.js') return route.fulfill({path: require.resolve('maplibre-gl/dist/maplibre-gl.js')});
    if (name === 'vehicles.json') return route.fulfill({json: getVehiclesShape({vehicles, zoomLevel: 15})});
    return route.fulfill({contentType: 'text/html', body: html});
  });
  return {page, address: `${url}/__bench/map.html`};
}

async function drawBareMap({lat, lng}: {lat: number; lng: number}) {
  const {maplibregl} = window as unknown as {maplibregl: typeof MapLibrary};
  const answer = fetch('/__bench/vehicles.json').then(response => response.json());
  const style = '/__map/styles/flat.json';
  const map = new maplibregl.Map({container: 'map', style, center: [lng, lat], zoom: 15, fadeDuration: 0});
  Object.assign(window, {map});
  await map.once('load');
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
    layout: {
      'icon-image': ['get', 'icon'],
      'icon-anchor': 'bottom',
      'icon-allow-overlap': true,
      'symbol-sort-key': ['get', 'sortKey'],
    },
  });
}

const timeNavigation = async (page: Page, address: string) => {
  await page.goto(address, {waitUntil: 'commit'});
  return page.evaluate(({pixel, color}) => mapWatch.untilDrawn(pixel, color), {pixel: PIXEL, color: GREEN});
};

const timeBareMap = (page: Page, vehicles: CollectableVehicle[], color: number[]) =>
  page.evaluate(
    ({data, pixel, color: next}) => {
      const {map} = window as unknown as {map: GlMap};
      return mapWatch.time(() => void map.getSource<GeoJSONSource>('vehicles')!.setData(data), pixel, next);
    },
    {data: getVehiclesShape({vehicles, zoomLevel: 15}), pixel: PIXEL, color},
  );

const timeApp = (page: Page, color: number[]) =>
  page.evaluate(async ({pixel, color: next}) => (await mapWatch.untilDrawn(pixel, next)) - mapWatch.answeredAt, {
    pixel: PIXEL,
    color,
  });

/** What every client has to do before it can tell whether anything has changed. */
function timeReading(text: string) {
  const {success} = getCollectableVehiclesListAsyncAction;
  const state = collectableVehiclesReducer(undefined, success(JSON.parse(text) as VehiclesByCity));
  const times = Array.from({length: RUNS}, () => {
    const start = performance.now();
    const answer = JSON.parse(text) as VehiclesByCity;
    const parsed = performance.now();
    collectableVehiclesReducer(state, success(answer));
    return {parsing: parsed - start, comparing: performance.now() - parsed};
  });
  return {parsing: median(times.map(({parsing}) => parsing)), comparing: median(times.map(({comparing}) => comparing))};
}

async function measureSize(browser: Browser, backend: DevBackend, size: number): Promise<string[]> {
  loadVehicles(backend, size);
  const app = await openPage(browser);
  await app.goto(backend.url);
  const firstAnswer = app.waitForResponse(response => response.url().includes(PATH) && response.ok());
  await login(app, ChargerType.CONTRACTOR);
  const text = JSON.stringify(((await (await firstAnswer).json()) as {data: VehiclesByCity}).data);
  const vehicles = (JSON.parse(text) as VehiclesByCity).vehicles!;
  const bare = await openBareMap(browser, backend.url, vehicles);

  const openings = {app: [] as number[], bare: [] as number[]};
  for (let run = 0; run < 3; run += 1) {
    openings.bare.push(await timeNavigation(bare.page, bare.address));
    openings.app.push(await timeNavigation(app, backend.url));
  }

  const polls = {app: [] as number[], bare: [] as number[]};
  for (let run = 0; run < RUNS; run += 1) {
    const isRed = run % 2 === 0;
    const color = isRed ? RED : GREEN;
    changeVehicles(backend, isRed);
    polls.app.push(await timeApp(app, color));
    const changed = vehicles.map(vehicle => ({
      ...vehicle,
      tasks: backend.controls.live.vehicles[vehicle.vehicle_id]!.vehicle_tasks!,
    }));
    polls.bare.push(await timeBareMap(bare.page, changed, color));
  }

  // The last change has been read, and the tasks around the pins have been drawn.
  await app.waitForTimeout(POLLING_SECONDS * 1000);
  const quiet = await app.evaluate(duration => mapWatch.count(duration), POLLING_SECONDS * 1000);
  await app.mouse.click(PIXEL.x, PIXEL.y);
  await app.getByTestId('components.VehicleDetailsView.uuidTitle').waitFor();
  await app.waitForTimeout(3000);
  const quietCard = await app.evaluate(duration => mapWatch.count(duration), CARD_POLLING_MS);
  const {parsing, comparing} = timeReading(text);
  await app.context().close();
  await bare.page.context().close();
  return [
    `${size} vehicles`,
    `  from the answer to the marker: ${compare(polls)}; of it ${ms(parsing)} parsing and ${ms(comparing)} comparing`,
    `  from the navigation to the marker: ${compare(openings)}`,
    `  an equal list: ${describe(quiet)}`,
    `  an equal list and an equal card: ${describe(quietCard)}`,
  ];
}

const describe = ({draws, changes, longTasks}: Awaited<ReturnType<typeof mapWatch.count>>) =>
  `${draws} draws, ${changes} changes of the document, long tasks: ${longTasks.map(ms).join(', ') || 'none'}`;

const compare = ({app, bare}: {app: number[]; bare: number[]}) =>
  `${(median(app) / median(bare)).toFixed(2)} times (${ms(median(app))} against ${ms(median(bare))})`;

export const collectionMap: Measurement = {
  name: 'The collection map, against a bare page of the map library with the same vehicles (aim: 1.2 times)',
  async measure({browser, backend}) {
    const lines: string[] = [];
    for (const size of SIZES) lines.push(...(await measureSize(browser, backend, size)));
    return lines;
  },
};
