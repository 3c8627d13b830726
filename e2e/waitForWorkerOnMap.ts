import {expect, type Page} from '@playwright/test';

import {getScreenColorAt} from './getScreenColorAt';

const workerDotColor = '#1f6feb';
const screenCenter = [206, 446] as const;

/**
 * Waits until the map has moved to the worker and shows their dot. Call this before using gestures, because this
 * movement would interrupt them.
 */
export const waitForWorkerOnMap = (page: Page, place: readonly [x: number, y: number] = screenCenter) =>
  expect
    .poll(() => getScreenColorAt(page, ...place), {message: 'the worker on the map', timeout: 30_000})
    .toBe(workerDotColor);
