import {execFileSync} from 'node:child_process';
import {mkdirSync, rmSync} from 'node:fs';
import path from 'node:path';

import {translationsEnUS} from '../../src/i18n/translations/enUS/translationsEnUS';
import {bundleForAndroid, projectRoot} from '../buildApp';
import {type Benchmark, formatMs, median} from './benchmark';

const RUN_COUNT = 9;
const benchOutputFolder = path.join(projectRoot, 'dist/bench');

// Interpret all code, as Hermes does on a phone. Also use a single thread and enough memory for all objects, because
// garbage collection would distort the results.
const NODE_ARGUMENTS = [
  '--jitless',
  '--single-threaded',
  '--expose-gc',
  '--max-semi-space-size=128',
  '--no-expose-wasm',
];

/**
 * Creates an unminified Android bundle. Returns a function that starts the app once and measures how long that takes.
 */
function createAppStarter(name: string, entry: string, firstText: string) {
  const bundle = path.join(benchOutputFolder, `${name}.js`);
  bundleForAndroid(bundle, {entry});
  const run = (): {loaded: number; drawn: number} =>
    JSON.parse(
      execFileSync(
        process.execPath,
        [
          ...NODE_ARGUMENTS,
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
  // The first run only caches the compiled code for the measured runs. On a phone, the app is precompiled as well.
  run();
  return run;
}

export const phoneStartBenchmark: Benchmark = {
  name: 'App start on a phone, compared with an empty app using the same framework',
  async measure() {
    rmSync(benchOutputFolder, {recursive: true, force: true});
    mkdirSync(benchOutputFolder, {recursive: true});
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
      return `${(own / anchor).toFixed(1)} times as long (${formatMs(own)} vs. ${formatMs(anchor)})`;
    };
    return [
      `${compare('loaded')} until the bundle has run`,
      `${compare('drawn')} until the login screen is rendered (target: 100 ms)`,
    ];
  },
};
