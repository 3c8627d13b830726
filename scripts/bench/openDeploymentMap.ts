// Usage: node --import tsx openDeploymentMap.ts <bundle> <host of the backend> <local storage entries of a login>
// Opens the deployment map on the simulated phone from the phone tests. Prints the longest time for which JavaScript
// was blocked, in milliseconds: while the map opened, and afterwards while the app polled the spots.
import '../../src/components/testIds/globalTestIds';

import {monitorEventLoopDelay} from 'node:perf_hooks';
import {setTimeout as sleep} from 'node:timers/promises';

import {openFeature} from '../../phoneTests/openMenu';
import {Phone} from '../../phoneTests/Phone';
import {printMeasurement} from './printMeasurement';

const [bundle, backendHost, storageEntries] = process.argv.slice(2) as [string, string, string];
const MAP_SETTLE_DELAY_MS = 2000;
/** Longer than the app's polling interval for spots. */
const POLL_WAIT_MS = 12_000;

async function measureBlockedTime() {
  const phone = new Phone(bundle, {backendHost, storage: {asyncStorage: new Map(JSON.parse(storageEntries))}});
  await phone.waitForView($tid.components.VehicleActionButton.scanButton);
  const delays = monitorEventLoopDelay({resolution: 1});
  delays.enable();
  await openFeature(phone, 'deployment');
  await phone.waitForView('Deployment photo');
  await sleep(MAP_SETTLE_DELAY_MS);
  const opening = delays.max / 1e6;
  delays.reset();
  await sleep(POLL_WAIT_MS);
  return {opening, polling: delays.max / 1e6};
}

printMeasurement(measureBlockedTime());
