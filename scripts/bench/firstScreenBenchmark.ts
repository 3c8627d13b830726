/*
 * Compares the time until the app shows a heading with the time that a page of one heading needs
 * at the same address. The two kinds of run alternate, and each series is reduced to its median,
 * the fourth of seven sorted values.
 */
import type {Page} from '@playwright/test';

import {type Benchmark, formatMs, median} from './benchmark';

const RUN_COUNT = 7;

export const firstScreenBenchmark: Benchmark = {
  name: 'Time to the first screen, compared with an empty page from the same server',
  async measure({browser, backend}) {
    async function timeToHeading(url: string, prepare?: (page: Page) => Promise<unknown>) {
      const context = await browser.newContext();
      const page = await context.newPage();
      // A route has to be registered before the navigation, or the first request would get past
      // it.
      await prepare?.(page);
      await page.goto(url, {waitUntil: 'commit'});
      await page.getByRole('heading').first().waitFor();
      // In the page, `performance.now()` counts from the start of its navigation, so no start time
      // has to be taken here.
      const time = await page.evaluate(() => performance.now());
      await context.close();
      return time;
    }
    const app: number[] = [];
    const empty: number[] = [];
    for (let run = 0; run < RUN_COUNT; run += 1) {
      app.push(await timeToHeading(backend.url));
      empty.push(
        await timeToHeading(backend.url, page =>
          page.route(backend.url, async route => {
            const response = await route.fetch();
            await route.fulfill({response, body: '<!doctype html><h1>Empty</h1>'});
          }),
        ),
      );
    }
    return [
      `${(median(app) / median(empty)).toFixed(1)} times as long (${formatMs(median(app))} vs. ${formatMs(median(empty))})`,
    ];
  },
};
