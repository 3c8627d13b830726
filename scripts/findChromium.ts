import {spawnSync} from 'node:child_process';
import {accessSync, constants} from 'node:fs';
import path from 'node:path';

import {chromium} from '@playwright/test';

const CHROMIUM_COMMANDS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

// Chromium heeds only the last such list, so Playwright's own stands here again, behind the two features that
// load pages of the address bar into every new window: two seconds of a processor for each test.
const disabledFeatures = [
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
  'ThirdPartyStoragePartitioning',
];

export const chromiumArgs = [
  // Without a graphics card the map is drawn only with these.
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
  // The rest of the page is cheaper to put together without the emulated card.
  '--disable-gpu-compositing',
  `--disable-features=${disabledFeatures.join(',')}`,
];

function runCommand(command: string, args: string[], env = {}): boolean {
  console.log(`> ${command} ${args.join(' ')}`);
  return spawnSync(command, args, {stdio: 'inherit', env: {...process.env, ...env}}).status === 0;
}

function findInstalledChromium(): string | undefined {
  const searchPath: string = process.env.PATH ?? '';
  const places = searchPath.split(path.delimiter).flatMap(dir => CHROMIUM_COMMANDS.map(name => path.join(dir, name)));
  return places.find(file => {
    try {
      accessSync(file, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
}

/** Playwright's browser is there or not, and on a bare system it lacks the libraries to start. */
function findPlaywrightChromium(): string | undefined {
  const file = chromium.executablePath();
  return spawnSync(file, ['--version']).status === 0 ? file : undefined;
}

function installPlaywrightChromium(): string | undefined {
  // Five attempts; on a network that lets nothing out, each would wait for half a minute.
  const env = {PLAYWRIGHT_DOWNLOAD_CONNECTION_TIMEOUT: '5000'};
  runCommand('npx', ['--no-install', 'playwright', 'install', '--no-shell', 'chromium'], env);
  return findPlaywrightChromium();
}

function installChromiumPackage(): string | undefined {
  const isAllowed = process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0;
  if (!isAllowed) return undefined;
  runCommand('apt-get', ['update', '-qq']);
  runCommand('apt-get', ['install', '-y', '-qq', 'chromium'], {DEBIAN_FRONTEND: 'noninteractive'});
  return findInstalledChromium();
}

/** Gives the browser's file, and installs one on a machine that has none. */
export function findChromium(): string {
  const found =
    findInstalledChromium() ?? findPlaywrightChromium() ?? installPlaywrightChromium() ?? installChromiumPackage();
  if (found) return found;
  console.error('The browser tests need Chromium: apt-get install chromium, or npx playwright install chromium');
  process.exit(1);
}
