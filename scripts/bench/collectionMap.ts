/*
 * Compares the app's collection map with a bare map page that gets the same vehicles, for several
 * list sizes. For each size, one backend state feeds both pages: first their openings are timed,
 * then color changes of one marker, then idle polls, the card and map movements. The timing in the
 * pages comes from the global `mapWatch`, while parsing and comparing are timed in this process.
 * The steps build on each other, because each wait for a color needs the marker to have the other
 * color, or a fresh page, beforehand. The first import has to stay, as it provides the global
 * `$tid`.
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
import {openBenchPage, slowDown} from './benchPage';
import {changeVehicles, GREEN, loadVehicles, PIXEL, POLLING_SECONDS, RED, setPollingSeconds} from './benchVehicles';
import {type Measurement, median, ms} from './measurement';

const SIZES = [500, 5000, 20000];
const RUNS = 5;
const CARD_SETTLING_MS = 3000;
const CARD_POLLING_MS = 10_000;

const PATH = '/charger/getVehiclesByCity';

/**
 * Waits only for the navigation to be committed, so that the watch for the green pixel starts
 * while the page is still loading. The vehicles must have normal priority by then, or green never
 * appears at that pixel.
 */
const timeNavigation = async (page: Page, address: string) => {
  await page.goto(address, {waitUntil: 'commit'});
  return page.evaluate(({pixel, color}) => mapWatch.untilDrawn(pixel, color), {pixel: PIXEL, color: GREEN});
};

/**
 * `answeredAt` is read after the wait has ended, so it belongs to the latest answer and not to the
 * one before the change. The wait for the next poll is thereby left out: drawn at 5200 and
 * answered at 4900 gives 300 ms.
 */
const timeApp = (page: Page, color: number[]) =>
  page.evaluate(async ({pixel, color: next}) => (await mapWatch.untilDrawn(pixel, next)) - mapWatch.answeredAt, {
    pixel: PIXEL,
    color,
  });

/** What every client has to do before it can tell whether anything has changed. */
function timeReading(text: string) {
  const {success} = getCollectableVehiclesListAsyncAction;
  const state = collectableVehiclesReducer(undefined, success(JSON.parse(text) as VehiclesByCity));
  // Parsing again in each run gives the reducer new objects with equal contents, so it can't
  // recognize the list by identity and has to compare it with the state.
  const times = Array.from({length: RUNS}, () => {
    const start = performance.now();
    const answer = JSON.parse(text) as VehiclesByCity;
    const parsed = performance.now();
    collectableVehiclesReducer(state, success(answer));
    return {parsing: parsed - start, comparing: performance.now() - parsed};
  });
  return {parsing: median(times.map(({parsing}) => parsing)), comparing: median(times.map(({comparing}) => comparing))};
}

const move = (page: Page, kind: 'pan' | 'zoom') => page.evaluate(next => mapWatch.move(next), kind);

/** From the press on a marker until the title of its card stands on the screen. */
const timeCard = (page: Page) =>
  page.evaluate(({pixel, id}) => mapWatch.press(pixel, id), {
    pixel: PIXEL,
    id: $tid.components.VehicleDetailsView.uuidTitle,
  });

async function measureSize(browser: Browser, backend: DevBackend, size: number): Promise<string[]> {
  loadVehicles(backend, size);
  const app = await openBenchPage(browser);
  await app.goto(backend.url);
  // Starts listening before the login, because the login leads to the first request for the list
  // and its answer could otherwise be missed.
  const firstAnswer = app.waitForResponse(response => response.url().includes(PATH) && response.ok());
  await login(app, ChargerType.CONTRACTOR);
  const text = JSON.stringify(((await (await firstAnswer).json()) as {data: VehiclesByCity}).data);
  const vehicles = (JSON.parse(text) as VehiclesByCity).vehicles!;
  const bare = await openBareMap(browser, backend.url, vehicles);
  // Both pages are slowed only now, so that the login and the setup run at full speed and all the
  // timings in the pages are taken under the same load.
  await slowDown(app);
  await slowDown(bare.page);

  const openings = {app: [] as number[], bare: [] as number[]};
  for (let run = 0; run < 3; run += 1) {
    openings.bare.push(await timeNavigation(bare.page, bare.address));
    openings.app.push(await timeNavigation(app, backend.url));
  }

  const polls = {app: [] as number[], bare: [] as number[]};
  for (let run = 0; run < RUNS; run += 1) {
    // Runs 0, 2 and 4 turn the marker red, runs 1 and 3 turn it green. Two runs in a row with the
    // same color would end at once, as the pixel would already match.
    const isRed = run % 2 === 0;
    const color = isRed ? RED : GREEN;
    changeVehicles(backend, isRed);
    polls.app.push(await timeApp(app, color));
    // The bare page gets the vehicles of the first answer with their present tasks, so both pages
    // draw the same change.
    const changed = vehicles.map(vehicle => ({
      ...vehicle,
      tasks: backend.controls.live.vehicles[vehicle.vehicle_id]!.vehicle_tasks!,
    }));
    polls.bare.push(await bare.timeChange(changed, color));
  }

  // The last change has been read, and the tasks around the pins have been drawn.
  await app.waitForTimeout(POLLING_SECONDS * 1000);
  const quiet = await app.evaluate(duration => mapWatch.count(duration), POLLING_SECONDS * 1000);
  const card = await timeCard(app);
  await app.waitForTimeout(CARD_SETTLING_MS);
  const quietCard = await app.evaluate(duration => mapWatch.count(duration), CARD_POLLING_MS);
  // The card has moved the map, and the bare page does not poll.
  changeVehicles(backend, false);
  setPollingSeconds(backend, 600);
  // Used as a reload, so its time is dropped. It waits for green, which is why the priorities have
  // to be normal again before this call.
  await timeNavigation(app, backend.url);
  await app.waitForTimeout(POLLING_SECONDS * 1000);
  const movements: string[] = [];
  for (const kind of ['pan', 'zoom'] as const) {
    const ours = await move(app, kind);
    const theirs = await move(bare.page, kind);
    movements.push(`  ${kind}: ${compareFrames(ours, theirs)}`);
  }
  const {parsing, comparing} = timeReading(text);
  await app.context().close();
  await bare.page.context().close();
  return [
    `${size} vehicles`,
    `  from the answer to the marker: ${compare(polls)}; of it ${ms(parsing)} parsing and ${ms(comparing)} comparing`,
    `  from the navigation to the marker: ${compare(openings)}`,
    ...movements,
    `  from the press on a marker to its card: ${ms(card)} (aim: 200 ms)`,
    `  an equal list: ${describe(quiet)}`,
    `  an equal list and an equal card: ${describe(quietCard)}`,
  ];
}

const describe = ({draws, changes, longTasks}: Awaited<ReturnType<typeof mapWatch.count>>) =>
  `${draws} draws, ${changes} changes of the document, long tasks: ${longTasks.map(ms).join(', ') || 'none'}`;

/**
 * Divides the medians, so one slow run hardly counts: 360 ms against 300 ms gives "1.20 times".
 */
const compare = ({app, bare}: {app: number[]; bare: number[]}) =>
  `${(median(app) / median(bare)).toFixed(2)} times (${ms(median(app))} against ${ms(median(bare))})`;

type Movement = Awaited<ReturnType<typeof mapWatch.move>>;

/**
 * The value at the rounded-down position of a sorted copy: with 60 frames, 0.5 takes index 30 and
 * 0.95 takes index 57. It needs at least one value and a part below 1.
 */
const quantile = (values: number[], part: number) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length * part)]!;
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
const describeFrames = ({frames, longTasks, draws}: Movement) =>
  `${ms(quantile(frames, 0.5))} / ${ms(quantile(frames, 0.95))}, long tasks ${ms(sum(longTasks))}, ${Math.round(draws)} draws a frame`;
/**
 * The leading ratio compares the total time of all frames, so a few long ones weigh more here than
 * in the medians printed after it.
 */
const compareFrames = (app: Movement, bare: Movement) =>
  `${(sum(app.frames) / sum(bare.frames)).toFixed(2)} times; frames, median / 95 %: ${describeFrames(app)}, against ${describeFrames(bare)}`;

export const collectionMap: Measurement = {
  name: 'The collection map, against a bare page of the map library with the same vehicles (aim: 1.2 times)',
  async measure({browser, backend}) {
    const lines: string[] = [];
    // The sizes run one after another, because they share the backend, and loading a size replaces
    // its vehicles.
    for (const size of SIZES) lines.push(...(await measureSize(browser, backend, size)));
    return lines;
  },
};
