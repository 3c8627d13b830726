import {expect, type Page} from '@playwright/test';

import {getColorAt} from './getColorAt';

const workerDotColor = '#1f6feb';
const screenCenter = [206, 446] as const;

/** Waits for the worker's dot. Only then does the map follow the worker, which would cut an earlier gesture off. */
export const waitForMap = (page: Page, place: readonly [x: number, y: number] = screenCenter) =>
  expect
    .poll(() => getColorAt(page, ...place), {message: 'the worker on the map', timeout: 30_000})
    .toBe(workerDotColor);
