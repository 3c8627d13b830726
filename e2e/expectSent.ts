import {expect} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';

/** What was sent to a path so far, oldest first. */
export const bodiesOf = (backend: DevControls, path: string) => backend.requests(path).map(({body}) => body);

/** Waits for the requests of a path: they may follow what the screen already shows. */
export const expectSent = (backend: DevControls, path: string, bodies: unknown[]) =>
  expect.poll(() => bodiesOf(backend, path), {message: path}).toEqual(bodies);
