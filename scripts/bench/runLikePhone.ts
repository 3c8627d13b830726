// Usage: node --jitless --import tsx runLikePhone.ts <bundle> <text of the first screen> <file for compiled code>
// Runs an Android bundle on the simulated phone from the phone tests. Prints how many milliseconds it took to load the
// modules and to render the first screen. The option --jitless makes Node interpret all code, as Hermes does on a phone.
import {existsSync, readFileSync, writeFileSync} from 'node:fs';
import vm from 'node:vm';

import type {AppTimers} from '../../phoneTests/phone/AppTimers';
import {createAppRuntime} from '../../phoneTests/phone/createAppRuntime';
import {printMeasurement} from './printMeasurement';

const [bundle, firstText, cacheFile] = process.argv.slice(2) as [string, string, string];
const MAX_TIMER_RUNS = 2000;

/** Creates timers that run in the right order but without waiting, so that only actual work is measured. */
function createVirtualTimers(): AppTimers & {runNext(): void} {
  const timers = new Map<number, {at: number; run: () => void}>();
  let clock = 0;
  let lastId = 0;
  const set = (run: () => void, ms = 0) => {
    lastId += 1;
    timers.set(lastId, {at: clock + ms, run});
    return lastId;
  };
  return {
    set,
    clear: id => void timers.delete(id as number),
    runNatively: (run, ms) => void set(run, ms),
    pause() {},
    resume() {},
    stop: () => timers.clear(),
    runNext() {
      const [next] = [...timers].sort(([, a], [, b]) => a.at - b.at);
      if (!next) return;
      const [id, {at, run}] = next;
      timers.delete(id);
      clock = at;
      run();
    },
  };
}

async function measureAppStart(): Promise<{loaded: number; drawn: number}> {
  const timers = createVirtualTimers();
  const {device, views, load, start} = createAppRuntime(
    {backendHost: '', overrides: {Networking: {sendRequest() {}}}},
    () => timers,
  );
  const cachedData = existsSync(cacheFile) ? readFileSync(cacheFile) : undefined;
  const script = new vm.Script(readFileSync(bundle, 'utf8'), {filename: bundle, cachedData});
  // Load the locale data before the measurement, because on a phone it is already loaded when an app starts.
  Intl.NumberFormat.supportedLocalesOf('en-US');
  Intl.DateTimeFormat.supportedLocalesOf('en-US');
  globalThis.gc!();
  const startedAt = performance.now();
  load(script);
  const loadedAt = performance.now();
  start();
  for (let turn = 0; !views.getAllViews().some(({props}) => props.text === firstText); turn += 1) {
    if (device.errors.length || turn > MAX_TIMER_RUNS) {
      throw new Error(`The first screen never showed "${firstText}".\n${device.errors.join('\n')}`);
    }
    await new Promise(setImmediate);
    timers.runNext();
  }
  const drawnAt = performance.now();
  if (!cachedData || script.cachedDataRejected) writeFileSync(cacheFile, script.createCachedData());
  return {loaded: loadedAt - startedAt, drawn: drawnAt - startedAt};
}

printMeasurement(measureAppStart());
