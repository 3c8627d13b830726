/*
 * Times how long the app takes from navigation to its first heading and divides it by the time of
 * an almost empty page at the same address. Both go through `timeToHeading`, so the costs of the
 * browser, the server and the measuring itself are in both numbers.
 */
import type {Page} from '@playwright/test';

import {type Measurement, median, ms} from './measurement';

const RUNS = 7;

export const firstScreen: Measurement = {
  name: 'Time to the first screen, against an empty page of the same server',
  async measure({browser, backend}) {
    async function timeToHeading(url: string, prepare?: (page: Page) => Promise<unknown>) {
      // A new context for each run starts without cache or storage, so no run profits from the one
      // before.
      const context = await browser.newContext();
      const page = await context.newPage();
      await prepare?.(page);
      await page.goto(url, {waitUntil: 'commit'});
      await page.getByRole('heading').first().waitFor();
      const time = await page.evaluate(() => performance.now());
      await context.close();
      return time;
    }
    const app: number[] = [];
    const empty: number[] = [];
    for (let run = 0; run < RUNS; run += 1) {
      app.push(await timeToHeading(backend.url));
      empty.push(
        await timeToHeading(backend.url, page =>
          page.route(backend.url, async route => {
            // Still asks the server and replaces only the body, so the server's response time
            // stays in the comparison.
            const response = await route.fetch();
            await route.fulfill({response, body: '<!doctype html><h1>Empty</h1>'});
          }),
        ),
      );
    }
    return [`${(median(app) / median(empty)).toFixed(1)} times (${ms(median(app))} against ${ms(median(empty))})`];
  },
};
