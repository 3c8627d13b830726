import {spawnSync} from 'node:child_process';

import {buildApp, projectRoot} from './buildApp';
import {findChromium} from './findChromium';

// Developers and browser tests see everything the app is drawn with at /kit-gallery.
process.env.EXPO_PUBLIC_KIT_GALLERY ??= '1';
findChromium();
buildApp('web');

// Tests look at what was done today, so no day may begin or end while they run: it is noon where they are.
const hoursToNoon = 12 - new Date().getUTCHours();
const TZ = `Etc/GMT${hoursToNoon > 0 ? '-' : '+'}${Math.abs(hoursToNoon)}`;

const {status} = spawnSync('npx', ['--no-install', 'playwright', 'test', ...process.argv.slice(2)], {
  cwd: projectRoot,
  stdio: 'inherit',
  env: {...process.env, TZ},
});
process.exit(status ?? 1);
