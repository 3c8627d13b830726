import {spawnSync} from 'node:child_process';

import {buildApp, projectRoot} from './buildApp';
import {findOrInstallChromium} from './findOrInstallChromium';

findOrInstallChromium();
buildApp('web');

// Run the tests in a time zone where it is noon now. Some tests check today's work, so they would fail if the date
// changed while they run.
const hoursUntilNoon = 12 - new Date().getUTCHours();
const TZ = `Etc/GMT${hoursUntilNoon > 0 ? '-' : '+'}${Math.abs(hoursUntilNoon)}`;

const {status} = spawnSync('npx', ['--no-install', 'playwright', 'test', ...process.argv.slice(2)], {
  cwd: projectRoot,
  stdio: 'inherit',
  env: {...process.env, TZ},
});
process.exit(status ?? 1);
