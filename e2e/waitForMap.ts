import {expect, type Page} from '@playwright/test';

import {getColorAt} from './getColorAt';

const workerDotColor = '#1f6feb';
const screenCenter = [206, 446] as const;

/**
 * Waits until the map has moved to the worker and shows their dot. Call this before using gestures, because this
 * movement would interrupt them.
 */
export const waitForMap = (page: Page, place: readonly [x: number, y: number] = screenCenter) =>
  expect
    .poll(() => getColorAt(page, ...place), {message: 'the worker on the map', timeout: 30_000})
    .toBe(workerDotColor);
