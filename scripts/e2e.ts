import {spawnSync} from 'node:child_process';

import {buildApp, projectRoot} from './buildApp';
import {findChromium} from './findChromium';

// Developers and browser tests see everything the app is drawn with at /kit-gallery.
process.env.EXPO_PUBLIC_KIT_GALLERY ??= '1';
findChromium();
buildApp('web');
const {status} = spawnSync('npx', ['--no-install', 'playwright', 'test', ...process.argv.slice(2)], {
  cwd: projectRoot,
  stdio: 'inherit',
});
process.exit(status ?? 1);
