import {execFile} from 'node:child_process';
import path from 'node:path';
import {promisify} from 'node:util';

import {createLoginStorageEntries} from '../../e2e/createLoginStorageEntries';
import {replaceDeployPhotos} from '../../e2e/replaceDeployPhotos';
import {ChargerType} from '../../src/gen/didodoVazaz/enums/ChargerType';
import {buildApp, projectRoot} from '../buildApp';
import {type Benchmark, formatMs} from './benchmark';
import {CITY_CENTER} from './benchVehicles';

const SPOT_COUNT = 300;
const FIRST_SPOT_ID = 10_000;

// Interpret all code, as Hermes does on a phone. `--jitless` would do the same, but Node's `fetch` doesn't work with it.
const NODE_ARGUMENTS = ['--no-opt', '--no-sparkplug', '--no-maglev'];

/** Positions in streets that run almost from west to east, 110 m apart. */
const positions = Array.from({length: SPOT_COUNT}, (_, index) => ({
  lat: CITY_CENTER.lat + 0.001 * (Math.floor(index / 20) - 7) + 0.00005 * (index % 20),
  lng: CITY_CENTER.lng + 0.002 * ((index % 20) - 10),
}));

export const deploymentMapBenchmark: Benchmark = {
  name: `Longest freeze on a phone while the deployment map shows ${SPOT_COUNT} spots and their photos`,
  async measure({backend: {url, controls}}) {
    buildApp('phoneTests');
    controls.reset({scenario: 'vehicles-0'});
    controls.patchState({
      deployment_spots: Object.fromEntries(positions.map((position, index) => [FIRST_SPOT_ID + index, position])),
    });
    replaceDeployPhotos(controls, Object.fromEntries(positions.map((position, index) => [index, position])));
    // Keep changing a spot, so that each poll returns a different list.
    const timer = setInterval(() => {
      controls.patchState({deployment_spots: {[FIRST_SPOT_ID]: {vehicles_to_deploy: new Date().getSeconds()}}});
    }, 1000);
    const {stdout} = await promisify(execFile)(process.execPath, [
      ...NODE_ARGUMENTS,
      '--import',
      'tsx',
      path.join(__dirname, 'openDeploymentMap.ts'),
      path.join(projectRoot, 'dist/phoneTests/app.js'),
      new URL(url).host,
      JSON.stringify(createLoginStorageEntries(controls, ChargerType.CONTRACTOR)),
    ]).finally(() => clearInterval(timer));
    const {opening, polling} = JSON.parse(stdout) as {opening: number; polling: number};
    return [`${formatMs(opening)} while the map opens`, `${formatMs(polling)} while it polls a changed list of spots`];
  },
};
