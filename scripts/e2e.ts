import {spawnSync} from 'node:child_process';

import {buildApp, projectRoot} from './buildApp';
import {findChromium} from './findChromium';

findChromium();
buildApp('web');
const {status} = spawnSync('npx', ['--no-install', 'playwright', 'test', ...process.argv.slice(2)], {
  cwd: projectRoot,
  stdio: 'inherit',
});
process.exit(status ?? 1);
