import {spawnSync} from 'node:child_process';

import {buildApp, projectRoot} from './buildApp';

buildApp('phoneTests');
const {status} = spawnSync(
  'npx',
  ['--no-install', 'playwright', 'test', '--config', 'phoneTests/playwright.config.ts', ...process.argv.slice(2)],
  {cwd: projectRoot, stdio: 'inherit'},
);
process.exit(status ?? 1);
