import {type BrowserContextOptions, chromium, type Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {startDevBackend} from '../devBackend/startDevBackend';
import {chromiumArgs, findOrInstallChromium} from './findOrInstallChromium';

/**
 * Runs `callback` with an empty browser page at phone size. The page can load the latest web build from a separate
 * development backend. Closes both afterwards.
 */
export async function withAppPage(
  {scenario, ...options}: BrowserContextOptions & {scenario?: string},
  callback: (page: Page, backend: DevControls) => Promise<void>,
): Promise<void> {
  const backend = await startDevBackend({scenario});
  // Without GPU compositing, parts of the map are sometimes missing in screenshots.
  const args = chromiumArgs.filter(arg => arg !== '--disable-gpu-compositing');
  const browser = await chromium.launch({executablePath: findOrInstallChromium(), args});
  try {
    const page = await browser.newPage({
      baseURL: backend.url,
      viewport: {width: 412, height: 892},
      geolocation: {latitude: 54.6872, longitude: 25.2797},
      permissions: ['geolocation'],
      ...options,
    });
    page.on('pageerror', error => console.error('Uncaught in the page:', error));
    page.on('console', message => message.type() === 'error' && console.error('Console:', message.text()));
    await callback(page, backend.controls);
  } finally {
    await browser.close();
    await backend.close();
  }
}
