import {spawnSync} from 'node:child_process';
import {accessSync, constants} from 'node:fs';
import path from 'node:path';

import {chromium} from '@playwright/test';

const CHROMIUM_COMMANDS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

// The first two features load web pages for the address bar into every new window, which costs two seconds of CPU time
// per test. The others are those that Playwright disables by default. They must be repeated here, because Chromium only
// uses the last --disable-features option.
const disabledChromiumFeatures = [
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
  // Required to render the map on machines without a GPU.
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
  // Composite the page without the emulated GPU, which is faster.
  '--disable-gpu-compositing',
  `--disable-features=${disabledChromiumFeatures.join(',')}`,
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

/**
 * Returns the path of Playwright's Chromium. Starts it once to check that it is installed and that the system has all
 * the libraries it needs.
 */
function findPlaywrightChromium(): string | undefined {
  const file = chromium.executablePath();
  return spawnSync(file, ['--version']).status === 0 ? file : undefined;
}

function installPlaywrightChromium(): string | undefined {
  // Shorten the timeout. Without internet access, Playwright would try to download Chromium five times, for 30 seconds
  // each.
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

/**
 * Returns the path of the Chromium executable. Installs Chromium if there is none, and exits the process if that fails.
 */
export function findOrInstallChromium(): string {
  const found =
    findInstalledChromium() ?? findPlaywrightChromium() ?? installPlaywrightChromium() ?? installChromiumPackage();
  if (found) return found;
  console.error('The browser tests need Chromium: apt-get install chromium, or npx playwright install chromium');
  process.exit(1);
}
