import type {Browser, Page} from '@playwright/test';

import {addMapWatch} from './addMapWatch';
import {CITY_CENTER} from './benchVehicles';

/** CPU throttling factor that simulates a cheap phone. A computer's processor is about four times as fast. */
const CPU_SLOWDOWN_FACTOR = 4;

export async function openBenchPage(browser: Browser): Promise<Page> {
  const context = await browser.newContext({
    viewport: {width: 412, height: 892},
    geolocation: {latitude: CITY_CENTER.lat, longitude: CITY_CENTER.lng},
    permissions: ['geolocation'],
  });
  const page = await context.newPage();
  await addMapWatch(page);
  return page;
}

export async function throttleCpu(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: CPU_SLOWDOWN_FACTOR});
}
