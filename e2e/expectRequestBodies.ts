import {expect} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';

/** What was sent to a path so far, oldest first. */
export const getRequestBodies = (backend: DevControls, path: string) => backend.getRequests(path).map(({body}) => body);

/** Waits for the requests of a path: they may follow what the screen already shows. */
export const expectRequestBodies = (backend: DevControls, path: string, bodies: unknown[]) =>
  expect.poll(() => getRequestBodies(backend, path), {message: path}).toEqual(bodies);
