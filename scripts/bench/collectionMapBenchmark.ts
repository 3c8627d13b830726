/*
 * Measures how much slower the app's collection map is than a bare page that shows the same
 * vehicles with the map library. The backend is loaded with a number of vehicles, the app logs in,
 * and the list that it receives is handed to the bare page, so both start from the same data.
 * Openings and marker updates are then repeated on both pages and reduced to medians, before idle
 * polling, the card and map movements are measured. Later steps depend on the state that earlier
 * ones leave behind, such as the marker's color and the map's position. The first import is needed
 * for its side effect, the global `$tid`.
 */
import '../../src/components/testIds/globalTestIds';

import type {Browser, Page} from '@playwright/test';

import type {DevBackend} from '../../devBackend/startDevBackend';
import {login} from '../../e2e/login';
import {ChargerType} from '../../src/gen/didodoVazaz/enums/ChargerType';
import type {VehiclesByCity} from '../../src/gen/didodoVazaz/records/VehiclesByCity';
import {getCollectableVehiclesListAsyncAction} from '../../src/rdx/collection/actions';
import {collectableVehiclesReducer} from '../../src/rdx/collection/collectableVehiclesReducer';
import {openBareMap} from './bareMap';
import {type Benchmark, formatMs, median} from './benchmark';
import {openBenchPage, throttleCpu} from './benchPage';
import {
  changeVehiclePriorities,
  CRITICAL_MARKER_COLOR,
  loadBenchVehicles,
  NORMAL_MARKER_COLOR,
  POLLING_INTERVAL_SECONDS,
  setPollingInterval,
  WATCHED_PIXEL,
} from './benchVehicles';

const VEHICLE_COUNTS = [500, 5000, 20000];
const RUN_COUNT = 5;
const CARD_SETTLE_DELAY_MS = 3000;
const CARD_POLLING_INTERVAL_MS = 10_000;

/**
 * Compared with `includes`, so it also matches when the address carries a host in front or a query
 * behind it.
 */
const VEHICLES_API_PATH = '/charger/getVehiclesByCity';

/**
 * Returns the value of `waitUntilDrawn` unchanged, as the time since the navigation. Waiting for
 * the load event instead of the commit would let the marker appear before anyone watches for it.
 */
const measureTimeToFirstMarker = async (page: Page, address: string) => {
  await page.goto(address, {waitUntil: 'commit'});
  return page.evaluate(({pixel, color}) => mapWatch.waitUntilDrawn(pixel, color), {
    pixel: WATCHED_PIXEL,
    color: NORMAL_MARKER_COLOR,
  });
};

/**
 * The subtraction reads `listLoadedAt` after the awaited drawing, so it uses the response that
 * brought the new color. How long the app took to poll doesn't count: if the list arrives at 7000
 * and the marker is drawn at 7250, the result is 250 ms, even if the priority changed two seconds
 * earlier.
 */
const measureMarkerUpdate = (page: Page, color: number[]) =>
  page.evaluate(async ({pixel, color: next}) => (await mapWatch.waitUntilDrawn(pixel, next)) - mapWatch.listLoadedAt, {
    pixel: WATCHED_PIXEL,
    color,
  });

/** Measures how long it takes to parse the vehicle list and to find out that it hasn't changed. */
function measureListProcessing(text: string) {
  const {success} = getCollectableVehiclesListAsyncAction;
  // The state already holds the list before the timed runs, so they measure the case of an
  // unchanged list and not the first load.
  const state = collectableVehiclesReducer(undefined, success(JSON.parse(text) as VehiclesByCity));
  const times = Array.from({length: RUN_COUNT}, () => {
    const start = performance.now();
    const answer = JSON.parse(text) as VehiclesByCity;
    const parsed = performance.now();
    collectableVehiclesReducer(state, success(answer));
    return {parsing: parsed - start, comparing: performance.now() - parsed};
  });
  // Takes the two medians separately, so they may come from different runs and needn't add up to
  // the time of any single run.
  return {parsing: median(times.map(({parsing}) => parsing)), comparing: median(times.map(({comparing}) => comparing))};
}

/**
 * The page function can't see variables of this module, so the kind of movement is passed as an
 * argument.
 */
const moveMap = (page: Page, kind: 'pan' | 'zoom') => page.evaluate(next => mapWatch.move(next), kind);

/** Measures the time from the press on a marker until the title of its card is visible. */
const measureCardOpening = (page: Page) =>
  page.evaluate(({pixel, id}) => mapWatch.press(pixel, id), {
    pixel: WATCHED_PIXEL,
    id: $tid.components.VehicleDetailsView.uuidTitle,
  });

async function measureMapWithVehicles(browser: Browser, backend: DevBackend, size: number): Promise<string[]> {
  loadBenchVehicles(backend, size);
  const app = await openBenchPage(browser);
  await app.goto(backend.url);
  // The promise is created before the login and awaited after it. Creating it later could miss the
  // response, and the wait would then end with a later poll or a timeout.
  const firstAnswer = app.waitForResponse(response => response.url().includes(VEHICLES_API_PATH) && response.ok());
  await login(app, ChargerType.CONTRACTOR);
  // Keeps only the content of `data` and turns it back into text, so that `measureListProcessing`
  // can parse exactly the list that the reducer receives.
  const text = JSON.stringify(((await (await firstAnswer).json()) as {data: VehiclesByCity}).data);
  const vehicles = (JSON.parse(text) as VehiclesByCity).vehicles!;
  const bare = await openBareMap(browser, backend.url, vehicles);
  await throttleCpu(app);
  await throttleCpu(bare.page);

  const openings = {app: [] as number[], bare: [] as number[]};
  // The pages take turns, so a change in the computer's load affects both series. With three runs,
  // the median is the second smallest time.
  for (let run = 0; run < 3; run += 1) {
    openings.bare.push(await measureTimeToFirstMarker(bare.page, bare.address));
    openings.app.push(await measureTimeToFirstMarker(app, backend.url));
  }

  const polls = {app: [] as number[], bare: [] as number[]};
  for (let run = 0; run < RUN_COUNT; run += 1) {
    // Starts with critical, because the openings have left the marker in its normal color, and
    // then alternates. The fifth and last run is critical again, so the priorities have to be set
    // back before the next reload.
    const isCritical = run % 2 === 0;
    const color = isCritical ? CRITICAL_MARKER_COLOR : NORMAL_MARKER_COLOR;
    // The backend changes first, and the app finds out with its next poll, up to about three
    // seconds later.
    changeVehiclePriorities(backend, isCritical);
    polls.app.push(await measureMarkerUpdate(app, color));
    // Positions come from the first response and tasks from the live state. Vehicles that loading
    // has deleted aren't in that response, so each lookup finds its vehicle.
    const changed = vehicles.map(vehicle => ({
      ...vehicle,
      tasks: backend.controls.liveState.vehicles[vehicle.vehicle_id]!.vehicle_tasks!,
    }));
    polls.bare.push(await bare.timeChange(changed, color));
  }

  // Wait until the app has loaded the last change and rendered the task icons around the markers.
  await app.waitForTimeout(POLLING_INTERVAL_SECONDS * 1000);
  // Counts for one whole polling interval, so a poll of the unchanged list falls into this time.
  const quiet = await app.evaluate(duration => mapWatch.count(duration), POLLING_INTERVAL_SECONDS * 1000);
  const card = await measureCardOpening(app);
  await app.waitForTimeout(CARD_SETTLE_DELAY_MS);
  const quietCard = await app.evaluate(duration => mapWatch.count(duration), CARD_POLLING_INTERVAL_MS);
  // Opening the card has moved the map, so reload the app. Also set a long polling interval, so the app doesn't poll
  // during the next measurement. The bare page doesn't poll either.
  changeVehiclePriorities(backend, false);
  setPollingInterval(backend, 600);
  await measureTimeToFirstMarker(app, backend.url);
  // Gives the reloaded app time to finish the work that follows the first marker, so it doesn't
  // disturb the frames of the first movement.
  await app.waitForTimeout(POLLING_INTERVAL_SECONDS * 1000);
  const movements: string[] = [];
  // App and bare page make the same movement in turn, and the zoom starts from wherever the pan
  // has left each map.
  for (const kind of ['pan', 'zoom'] as const) {
    const ours = await moveMap(app, kind);
    const theirs = await moveMap(bare.page, kind);
    movements.push(`  ${kind}: ${formatFrameComparison(ours, theirs)}`);
  }
  const {parsing, comparing} = measureListProcessing(text);
  await app.context().close();
  await bare.page.context().close();
  return [
    `${size} vehicles`,
    `  from the response to the marker: ${formatMedianComparison(polls)}, including ${formatMs(parsing)} for parsing and ${formatMs(comparing)} for comparing`,
    `  from opening the page to the marker: ${formatMedianComparison(openings)}`,
    ...movements,
    `  from the press on a marker to its card: ${formatMs(card)} (target: 200 ms)`,
    `  polling an unchanged list: ${formatPageActivity(quiet)}`,
    `  polling an unchanged list and card: ${formatPageActivity(quietCard)}`,
  ];
}

/**
 * An empty list of long tasks joins to an empty string, which is falsy, so "none" is printed.
 */
const formatPageActivity = ({draws, changes, longTasks}: Awaited<ReturnType<typeof mapWatch.count>>) =>
  `${draws} draw calls, ${changes} DOM changes, long tasks: ${longTasks.map(formatMs).join(', ') || 'none'}`;

const formatMedianComparison = ({app, bare}: {app: number[]; bare: number[]}) =>
  `${(median(app) / median(bare)).toFixed(2)} times as long (${formatMs(median(app))} vs. ${formatMs(median(bare))})`;

type MapMovement = Awaited<ReturnType<typeof mapWatch.move>>;

/**
 * Sorts numerically, since the default order would compare the numbers as text and put 100 before
 * 20.
 */
const quantile = (values: number[], part: number) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length * part)]!;
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
const formatFrameDurations = ({frames, longTasks, draws}: MapMovement) =>
  `${formatMs(quantile(frames, 0.5))} / ${formatMs(quantile(frames, 0.95))}, long tasks ${formatMs(sum(longTasks))}, ${Math.round(draws)} draw calls per frame`;
const formatFrameComparison = (app: MapMovement, bare: MapMovement) =>
  `${(sum(app.frames) / sum(bare.frames)).toFixed(2)} times as long; frames, median / 95th percentile: ${formatFrameDurations(app)} vs. ${formatFrameDurations(bare)}`;

export const collectionMapBenchmark: Benchmark = {
  name: 'Collection map, compared with a bare page of the map library with the same vehicles (target: 1.2 times)',
  async measure({browser, backend}) {
    const lines: string[] = [];
    for (const size of VEHICLE_COUNTS) lines.push(...(await measureMapWithVehicles(browser, backend, size)));
    return lines;
  },
};
