import {execFileSync} from 'node:child_process';
import {mkdirSync, rmSync} from 'node:fs';
import path from 'node:path';

import {translationsEnUS} from '../../src/i18n/translations/enUS/translationsEnUS';
import {bundleForAndroid, projectRoot} from '../buildApp';
import {type Benchmark, formatMs, median} from './benchmark';

const RUN_COUNT = 9;
const benchFolder = path.join(projectRoot, 'dist/bench');

// One thread and room for all objects keep the engine's housekeeping out of the figures.
const ENGINE_ARGUMENTS = [
  '--jitless',
  '--single-threaded',
  '--expose-gc',
  '--max-semi-space-size=128',
  '--no-expose-wasm',
];

/** Bundles for Android as readable code, and gives a function that starts the app once. */
function createAppStarter(name: string, entry: string, firstText: string) {
  const bundle = path.join(benchFolder, `${name}.js`);
  bundleForAndroid(bundle, {entry});
  const run = (): {loaded: number; drawn: number} =>
    JSON.parse(
      execFileSync(
        process.execPath,
        [
          ...ENGINE_ARGUMENTS,
          '--import',
          'tsx',
          path.join(__dirname, 'runLikePhone.ts'),
          bundle,
          firstText,
          `${bundle}.cache`,
        ],
        {encoding: 'utf8', stdio: ['ignore', 'pipe', 'inherit']},
      ),
    );
  // Writes the compiled code, which a phone gets with the app.
  run();
  return run;
}

export const phoneStartBenchmark: Benchmark = {
  name: 'Start on a phone, against an empty app of the same framework',
  async measure() {
    rmSync(benchFolder, {recursive: true, force: true});
    mkdirSync(benchFolder, {recursive: true});
    const startApp = createAppStarter('app', 'index.js', translationsEnUS.views.Login.buttonText);
    const startEmpty = createAppStarter('empty', 'scripts/bench/emptyApp.js', 'Empty');
    const app: ReturnType<typeof startApp>[] = [];
    const empty: typeof app = [];
    for (let run = 0; run < RUN_COUNT; run += 1) {
      app.push(startApp());
      empty.push(startEmpty());
    }
    const compare = (part: 'loaded' | 'drawn') => {
      const [own, anchor] = [app, empty].map(runs => median(runs.map(run => run[part]))) as [number, number];
      return `${(own / anchor).toFixed(1)} times (${formatMs(own)} against ${formatMs(anchor)})`;
    };
    return [
      `${compare('loaded')} until the bundle has run`,
      `${compare('drawn')} until the login is drawn; the aim is 100 ms`,
    ];
  },
};
