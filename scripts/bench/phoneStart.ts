import {execFileSync} from 'node:child_process';
import {mkdirSync, rmSync} from 'node:fs';
import path from 'node:path';

import {translationsEnUS} from '../../src/i18n/translations/enUS/translationsEnUS';
import {bundleForAndroid, projectRoot} from '../buildApp';
import {type Measurement, median, ms} from './measurement';

const RUNS = 9;
const folder = path.join(projectRoot, 'dist/bench');

// One thread and room for all objects keep the engine's housekeeping out of the figures.
const ENGINE = ['--jitless', '--single-threaded', '--expose-gc', '--max-semi-space-size=128', '--no-expose-wasm'];

/** Bundles for Android as readable code, and gives a function that starts the app once. */
function prepare(name: string, entry: string, firstText: string) {
  const bundle = path.join(folder, `${name}.js`);
  bundleForAndroid(bundle, {entry});
  const run = (): {loaded: number; drawn: number} =>
    JSON.parse(
      execFileSync(
        process.execPath,
        [...ENGINE, '--import', 'tsx', path.join(__dirname, 'runLikePhone.ts'), bundle, firstText, `${bundle}.cache`],
        {encoding: 'utf8', stdio: ['ignore', 'pipe', 'inherit']},
      ),
    );
  // Writes the compiled code, which a phone gets with the app.
  run();
  return run;
}

export const phoneStart: Measurement = {
  name: 'Start on a phone, against an empty app of the same framework',
  async measure() {
    rmSync(folder, {recursive: true, force: true});
    mkdirSync(folder, {recursive: true});
    const startApp = prepare('app', 'index.js', translationsEnUS.views.Login.buttonText);
    const startEmpty = prepare('empty', 'scripts/bench/emptyApp.js', 'Empty');
    const app: ReturnType<typeof startApp>[] = [];
    const empty: typeof app = [];
    for (let run = 0; run < RUNS; run += 1) {
      app.push(startApp());
      empty.push(startEmpty());
    }
    const compare = (part: 'loaded' | 'drawn') => {
      const [own, anchor] = [app, empty].map(runs => median(runs.map(run => run[part]))) as [number, number];
      return `${(own / anchor).toFixed(1)} times (${ms(own)} against ${ms(anchor)})`;
    };
    return [
      `${compare('loaded')} until the bundle has run`,
      `${compare('drawn')} until the login is drawn; the aim is 100 ms`,
    ];
  },
};
