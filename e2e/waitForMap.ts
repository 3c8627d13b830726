import {expect, type Page} from '@playwright/test';

import {getColorAt} from './getColorAt';

const workerDotColor = '#1f6feb';
const screenCenter = [206, 446] as const;

/**
 * Waits until the map shows the worker's dot. The map then moves to the worker, which would interrupt an earlier
 * gesture.
 */
export const waitForMap = (page: Page, place: readonly [x: number, y: number] = screenCenter) =>
  expect
    .poll(() => getColorAt(page, ...place), {message: 'the worker on the map', timeout: 30_000})
    .toBe(workerDotColor);
